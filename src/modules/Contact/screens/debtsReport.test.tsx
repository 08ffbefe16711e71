import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {fileSharing} from '@/platform/fileSharing';
import {files} from '@/platform/files';
import {failRequests, openShop, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';

jest.mock('@/platform/fileSharing', () => ({fileSharing: {share: jest.fn(async () => ({success: true}))}}));
jest.mock('@/platform/files');

const PDF = '/orchestrator/transaction/generate-pdf/debts';
let shop: Shop;
const press = (name: string | RegExp) => act(async () => void fireEvent.press(screen.getByRole('button', {name})));

beforeAll(async () => {
  shop = await openShop({name: 'Tienda Ñandú #1'});
});
beforeEach(() => jest.clearAllMocks());

it.each([
  {row: 'Descargar deudas en PDF', path: PDF, extension: 'pdf'},
  {row: 'Descargar deudas en Excel', path: PDF.replace('pdf', 'excel'), extension: 'xlsx'},
  {row: 'Compartir', path: PDF, extension: 'pdf', isShared: true},
])('"$row" hands over the debts of the chosen days', async ({row, path, extension, isShared = false}) => {
  await renderInApp('reportsBottomSheet', undefined, {shop});
  await press('Siguiente');
  // The token, not the key beside it, is then renewed.
  failRequests({path, status: 401, times: 1});
  await press(row);

  expect(await screen.findByText('Ya descargaste tu reporte.')).toBeVisible();
  const days = {firstDate: new Date().setHours(0, 0, 0, 0), secondDate: new Date().setHours(23, 59, 59, 999)};
  const {headers, body} = sentTo(`POST ${path}`).at(-1)!;
  expect(headers).toMatchObject({authorization: 'Bearer reports-key', 'x-user-token': expect.stringMatching(/.+/)});
  expect(body).toMatchObject({storeId: shop.store.id, ...days});

  const file = expect.stringMatching(new RegExp(`/downloads/tallimo/Tiendaand1-debt-\\d{12}\\.${extension}$`));
  expect(files.download).toHaveBeenCalledWith(expect.stringMatching(/\/files\//), file);
  await waitFor(() => {
    if (isShared) expect(fileSharing.share).toHaveBeenCalledWith(expect.objectContaining({url: file}));
    else expect(files.open).toHaveBeenCalledWith(file);
  });
});

it('says when a report fails, and leaves both sheets at once', async () => {
  await renderInApp('reportsBottomSheet', undefined, {shop});
  await press('Siguiente');
  failRequests({path: PDF, status: 500});
  await press('Compartir');
  expect(await screen.findByText(/^Ocurrió un error al intentar descargar/)).toBeVisible();
  expect(fileSharing.share).not.toHaveBeenCalled();

  fireEvent.press(screen.getAllByRole('button', {name: 'Cerrar'}).at(-1)!);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Debts'));
});
