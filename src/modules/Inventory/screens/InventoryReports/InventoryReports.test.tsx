import {act, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {fileSharing} from '@/platform/fileSharing';
import {files} from '@/platform/files';
import {failRequests, openShop, press, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';

jest.mock('@/platform/fileSharing', () => ({fileSharing: {share: jest.fn(async () => ({success: true}))}}));
jest.mock('@/platform/files');

const PDF = 'Descargar inventario en PDF';
const EXCEL = 'Descargar inventario en Excel';
const FAILURE = 'Ocurrió un error al descargar tu reporte. Inténtalo de nuevo en unos minutos.';
const ADDRESSES = {pdf: '/orchestrator/inventory/generate-pdf', xlsx: '/orchestrator/inventory/generate-excel'};

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});
beforeEach(() => jest.clearAllMocks());

it.each([
  {row: PDF, extension: 'pdf', own: {zoom: 25}},
  {row: EXCEL, extension: 'xlsx', own: {isMassiveReport: false}},
  {row: 'Compartir', extension: 'pdf', own: {zoom: 25}, isShared: true},
] as const)('"$row" has the $extension made and hands it over', async ({row, extension, own, ...rest}) => {
  await renderInApp('InventoryReports', undefined, {shop});
  press(row);
  press(EXCEL);

  expect(await screen.findByText('Inventario descargado con éxito')).toBeVisible();
  const path = expect.stringMatching(new RegExp(`^/downloads/tallimo/inventario-\\d{10}\\.${extension}$`));
  expect(files.download).toHaveBeenCalledTimes(1);
  expect(files.download).toHaveBeenCalledWith(expect.stringMatching(new RegExp(`/files/.*\\.${extension}$`)), path);
  if ('isShared' in rest) {
    const url = expect.stringMatching(/^file:\/\/\/downloads\/.*pdf$/);
    expect(fileSharing.share).toHaveBeenCalledWith({url, filename: expect.stringMatching(/^inventario-\d+\.pdf$/)});
    expect(files.open).not.toHaveBeenCalled();
  } else {
    expect(files.open).toHaveBeenCalledWith(path);
  }
  expect(sentTo(`POST ${ADDRESSES[extension]}`).at(-1)?.body).toEqual({
    storeId: shop.store.id,
    userId: shop.userId,
    countryId: 1,
    timezone: expect.any(String),
    locale: 'es-CO',
    ...own,
  });
});

it.each([
  {failure: 'the back end refuses', prepare: () => failRequests({path: ADDRESSES.pdf, status: 422})},
  {failure: 'the file is lost', prepare: () => jest.mocked(files.download).mockRejectedValueOnce(new Error('lost'))},
])('says when $failure, and takes the next press', async ({prepare}) => {
  await renderInApp('InventoryReports', undefined, {shop});
  prepare();
  press(PDF);

  expect(await screen.findByText(FAILURE)).toBeVisible();
  expect(files.open).not.toHaveBeenCalled();
  expect(screen.getByRole('button', {name: PDF})).toBeEnabled();
});

it('takes the next press while a file is on its way, and finishes it without the sheet', async () => {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  const download = jest.mocked(files.download).getMockImplementation()!;
  jest.mocked(files.download).mockImplementationOnce((...request) => arrival.then(() => download(...request)));

  await renderInApp('InventoryReports', undefined, {shop});
  press(PDF);
  await waitFor(() => expect(files.download).toHaveBeenCalled());
  await waitFor(() => expect(screen.getByRole('button', {name: EXCEL})).toBeEnabled());

  act(() => navigationRef.goBack());
  expect(files.open).not.toHaveBeenCalled();
  arrive();
  await waitFor(() => expect(files.open).toHaveBeenCalled());
});
