import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {camera} from '@/platform/camera';
import type {CameraViewProps, ScannedCode} from '@/platform/camera/types';
import {device} from '@/platform/device';
import {permissions} from '@/platform/permissions';
import {openShop, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';
// The route loads it only when it opens, which takes its time here.
import './BarcodeScanner';
import {isBarcodeInScanArea} from './isBarcodeInScanArea';

const mockCamera: Partial<CameraViewProps> = {};

jest.mock('@/modules/core/analytics/NewGlobalEvent', () => ({NewGlobalEvent: jest.fn()}));
jest.mock('@/platform/camera', () => ({
  camera: {
    isOptional: false,
    hasBackCamera: async () => true,
    View: (props: CameraViewProps) => void Object.assign(mockCamera, props),
  },
}));

const CANCELLED = 'app_transaction_Scanner_completed';

const centred = {x: 80, y: 440, width: 240, height: 120};
const scan = (value: string, frame: ScannedCode['frame'] = centred) =>
  act(() => mockCamera.onCodeScanned?.([{value, frame}]));

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
  for (const [name, sku] of Object.entries({Café: '4006381333931', Arroz: '036000291452'})) {
    await shop.post('/core/v3/products', {storeId: shop.store.id, name, sku});
  }
});

beforeEach(() => {
  jest.mocked(NewGlobalEvent).mockClear();
  jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  jest.spyOn(device, 'windowSize').mockReturnValue({width: 400, height: 800});
  jest.replaceProperty(device, 'platformName', 'android');
});

async function openScanner(params?: {searchProduct: boolean}) {
  mockCamera.onCodeScanned = undefined;
  act(() => navigationRef.navigate('BarcodeScanner', params));
  await waitFor(() => expect(mockCamera.onCodeScanned).toBeDefined());
}

it('gives the first code that it reads to the form below, once', async () => {
  await renderInApp('CreateProductPage', {isMainFlow: true}, {shop});
  await openScanner();
  const {onCodeScanned} = mockCamera;
  act(() => {
    onCodeScanned!([{value: '4006381333931'}]);
    onCodeScanned!([{value: '036000291452'}]);
  });

  expect(navigationRef.getRootState()?.routes.slice(1)).toMatchObject([
    {name: 'CreateProductPage', params: {isMainFlow: true, scannedProducts: []}},
  ]);
  expect(await screen.findByDisplayValue('4006381333931')).toBeVisible();
  expect(JSON.stringify(jest.mocked(NewGlobalEvent).mock.calls)).not.toContain(CANCELLED);
});

it('collects the products of the codes held into the window', async () => {
  await renderInApp('SelectProduct', {isSale: true}, {shop});
  await openScanner({searchProduct: true});

  scan('4006381333931');
  scan('4006381333931');
  expect(await screen.findByText('FINALIZAR 1 PRODUCTO ESCANEADO')).toBeVisible();
  expect(sentTo(`GET /core/v3/products/summary?sku=4006381333931&storeId=${shop.store.id}&page=1`)).toHaveLength(1);

  scan('036000291452', {...centred, y: 0});
  expect(screen.getByText('FINALIZAR 1 PRODUCTO ESCANEADO')).toBeVisible();
  scan('036000291452');
  expect(await screen.findByText('FINALIZAR 2 PRODUCTOS ESCANEADOS')).toBeVisible();
  expect(screen.queryByText('Error al escanear el producto')).toBeNull();

  scan('7700000000002');
  expect(await screen.findByText('Error al escanear el producto')).toBeVisible();

  fireEvent.press(screen.getAllByTestId('go-back-icon').at(-1)!);
  fireEvent.press(await screen.findByText('Cancelar'));
  expect(JSON.stringify(jest.mocked(NewGlobalEvent).mock.calls)).not.toContain(CANCELLED);
  fireEvent.press(screen.getByRole('button', {name: 'FINALIZAR 2 PRODUCTOS ESCANEADOS'}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SelectProduct'));
  expect(transactionStore.getState().productsSelected).toMatchObject([{name: 'Arroz'}, {name: 'Café'}]);
});

it('looks a code up again when it is typed again', async () => {
  jest.replaceProperty(camera, 'isOptional', true);
  await renderInApp('SelectProduct', {isSale: true}, {shop});
  await openScanner({searchProduct: true});
  const typeCode = () => {
    fireEvent.changeText(screen.getByLabelText('Escribe el código'), '7702004003508');
    fireEvent.press(screen.getByText('Agregar'));
  };
  typeCode();
  expect(await screen.findByText('Error al escanear el producto')).toBeVisible();

  await shop.post('/core/v3/products', {storeId: shop.store.id, name: 'Sal', sku: '7702004003508'});
  typeCode();
  expect(await screen.findByText('FINALIZAR 1 PRODUCTO ESCANEADO')).toBeVisible();
  expect(screen.queryByText('Error al escanear el producto')).toBeNull();
});

it('reports a scanner that was left without a code, and leaves no other page with it', async () => {
  await renderInApp('CreateProductPage', undefined, {shop});
  await openScanner();
  const arrow = screen.getAllByTestId('go-back-icon').at(-1)!;
  act(() => {
    fireEvent.press(arrow);
    fireEvent.press(arrow);
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe('CreateProductPage');

  const event = {eventName: CANCELLED, args: {trx_type: 'product', option: 'cancel'}};
  expect(NewGlobalEvent).toHaveBeenCalledWith({AmplitudeEvents: [event], BrazeEvents: [event]});
});

it.each<{place: string; frame?: ScannedCode['frame']; isIn: boolean}>([
  {place: 'in the drawn window', frame: centred, isIn: true},
  {place: 'that fills the drawn window', frame: {x: 70, y: 290, width: 260, height: 220}, isIn: true},
  {place: 'at the left edge', frame: {...centred, x: 10}, isIn: false},
  {place: 'reaching out at the right', frame: {...centred, x: 230}, isIn: true},
  {place: 'too high', frame: {...centred, y: 230}, isIn: false},
  {place: 'too low', frame: {...centred, y: 640}, isIn: false},
  {place: 'too far away', frame: {...centred, width: 70}, isIn: false},
  {place: 'nowhere', isIn: false},
])('a code $place counts: $isIn', ({frame, isIn}) => {
  expect(isBarcodeInScanArea({value: '1', frame})).toBe(isIn);
});
