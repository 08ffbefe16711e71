import {failRequests, openShop, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import * as analytics from '@/modules/core/analytics/createAnalyticsEvent';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useToastStore} from '@/modules/core/toast/useToast';
import {files} from '@/platform/files';
import {fileSharing} from '@/platform/fileSharing';

jest.mock('@/platform/permissions', () => ({permissions: {check: async () => 'granted'}}));
jest.mock('@/platform/fileSharing', () => ({fileSharing: {share: jest.fn()}}));
jest.mock('@/platform/files', () => ({
  files: {downloadsFolder: '/downloads', exists: async () => true, download: jest.fn(), remove: async () => {}},
}));

const SHARED = {success: true, message: ''};

let shop: Shop;
let transactionId: string;

beforeAll(async () => {
  shop = await openShop({name: 'Tienda Sol', countryId: COUNTRIES.PERÚ});
  const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 900, date: Date.now()};
  transactionId = (await shop.post('/core/transactions', {transaction: {...sale, storeId: shop.store.id}})).body.id;
});
beforeEach(async () => {
  jest.clearAllMocks();
  useToastStore.getState().hideToast();
  await renderInApp('DownloadReceipt', {transactionId}, {shop});
});

const share = (kind: string) => fireEvent.press(screen.getByRole('button', {name: `Compartir como ${kind}`}));
const expectToClose = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).not.toBe('DownloadReceipt'));
const getToast = () => useToastStore.getState().toast.title;

it.each([
  {kind: 'imagen', fileType: 'jpg', asset_type: 'image'},
  {kind: 'PDF', fileType: 'pdf', asset_type: 'PDF'},
])('shares the receipt as $kind once, in the words and hours of the store', async ({kind, fileType, asset_type}) => {
  const event = jest.spyOn(analytics, 'createAnalyticsEvent');
  let finish = (_result: typeof SHARED) => {};
  jest.mocked(fileSharing.share).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  share(kind);
  share(kind);
  await waitFor(() => expect(fileSharing.share).toHaveBeenCalled());
  fireEvent.press(screen.getByTestId('close-icon'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('DownloadReceipt');

  await act(async () => finish(SHARED));
  await expectToClose();
  expect(getToast()).toBe('Comprobante compartido con éxito');
  expect(event).toHaveBeenCalledWith({eventName: 'app_receipt_downloaded', params: {asset_type}});
  expect(sentTo(`POST /core/v1/transactions/${transactionId}/receipt`).map(({body}) => body)).toEqual([
    {fileType, timezone: 'America/Lima', locale: 'es-PE'},
  ]);
  const filename = expect.stringMatching(`^comprobante-\\d+\\.${fileType}$`);
  const url = expect.stringMatching(`^file:///downloads/tallimo/comprobante-\\d+\\.${fileType}$`);
  const title = 'Recibo de Tienda Sol';
  expect(jest.mocked(fileSharing.share).mock.calls).toEqual([[{title, subject: title, filename, url}]]);
});

it.each([
  {
    outcome: 'was not shared after all',
    prepare: () => jest.mocked(fileSharing.share).mockRejectedValue(new Error('User did not share')),
    toast: '',
  },
  {
    outcome: 'could not be written',
    prepare: () => failRequests({path: '/core/v1/transactions', status: 400}),
    toast: /^Ocurrió un error al compartir/,
  },
  {
    outcome: 'could not be fetched',
    prepare: () => jest.mocked(files.download).mockRejectedValueOnce(new Error('lost')),
    toast: /^Ocurrió un error al compartir/,
  },
])('closes when the receipt $outcome', async ({prepare, toast}) => {
  prepare();
  share('PDF');
  await expectToClose();
  expect(getToast()).toEqual(typeof toast === 'string' ? toast : expect.stringMatching(toast));
});
