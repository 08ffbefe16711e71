import {failRequests, openShop, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';
import type {PosTrxStatus} from '@/modules/Transactions/transactionEnumerations';
import type {PosTransactionData} from '@/modules/Transactions/types';

const CREATE = '/orchestrator/transaction-pos/create-transaction-pos';
const CANCEL = '/orchestrator/transaction-pos/cancel-transaction-pos';

let shop: Shop;
let charge: PosTransactionData;

beforeAll(async () => {
  shop = await openShop();
});
beforeEach(async () => {
  charge = (await shop.post(CREATE, {storeId: shop.store.id, value: 27_500, terminalId: '80012345'})).body;
});

const press = (name: string) => act(async () => void fireEvent.press(screen.getAllByRole('button', {name}).at(-1)!));
const getRoute = () => navigationRef.getCurrentRoute()!;
const getToast = () => useToastStore.getState().toast.title;
const readStatus = async (id: string) =>
  (await shop.get(`/core/transactions/${id}`)).body.transaction.transactionStatusId;
const CANCELED = 7;

const open = (mposTrxStatus: PosTrxStatus, more = {}) =>
  renderInApp('PosTransactionStatus', {mposTrxStatus, transactionType: 0, transactionData: charge, ...more}, {shop});

it('makes way for the next sale, whatever answers are lost', async () => {
  const newTrxFormData = {storeId: shop.store.id, value: 900, terminalId: '80012345'};
  await open('creationWarning', {newTrxFormData});
  failRequests({path: CANCEL, status: 503, times: 3, afterwards: true});
  await press('Cancelar cobro');
  await waitFor(() => expect(getToast()).toMatch(/^No pudimos enviar tu venta/));
  expect(sentTo(`POST ${CREATE}`)).toEqual([]);

  failRequests({path: CREATE, status: 503, times: 3, afterwards: true});
  await press('Cancelar cobro');
  await waitFor(() => expect(sentTo(`POST ${CREATE}`)).toHaveLength(3));
  await waitFor(() => expect(screen.getByRole('button', {name: 'Cancelar cobro'})).not.toBeBusy());
  await press('Cancelar cobro');
  expect(await screen.findByText('Ya puedes cobrar esta venta')).toBeVisible();
  expect(screen.getByText('$900')).toBeVisible();

  expect(await readStatus(charge.id)).toBe(CANCELED);
  const {body} = await shop.get(`/core/transactions/stores/${shop.store.id}?startDate=0&endDate=${Date.now()}`);
  expect(body.filter(({value}: {value: number}) => value === 900)).toHaveLength(1);
});

it('leaves a charge only once it is cancelled', async () => {
  await open('created');
  await press('Cancelar cobro');
  failRequests({path: CANCEL, status: 409, times: 1});
  await press('Cancelar cobro');
  await waitFor(() => expect(getToast()).toMatch(/^No pudimos cancelar el cobro/));
  expect(getRoute().name).toBe('PosTransactionStatus');

  await press('Cancelar cobro');
  await waitFor(() => expect(getRoute().name).not.toBe('PosTransactionStatus'));
  expect(await readStatus(charge.id)).toBe(CANCELED);
  expect(sentTo(`POST ${CANCEL}`).at(-1)?.body).toEqual({
    user_id: shop.userId,
    terminal_id: '80012345',
    store_id: shop.store.id,
    transaction_id: charge.id,
  });
});

it.each([
  {transactionType: 0, tab: 'Balance', origin: 'BALANCE'},
  {transactionType: 1, tab: 'Debts', origin: 'DEBT'},
])('leads to the next sale from the tab "$tab"', async ({transactionType, tab, origin}) => {
  await open('created', {transactionType});
  await press('Nueva venta');
  await waitFor(() => expect(getRoute()).toMatchObject({name: 'NewSaleBottomSheet', params: {origin}}));
  act(() => navigationRef.goBack());
  expect(getRoute().name).toBe(tab);
});

it('opens without the number of the terminal', async () => {
  charge = {...charge, paymentsData: 'none'};
  await open('inProgress');
  expect(screen.getByText('Transacción en proceso...')).toBeVisible();
  await press('Cerrar');
  expect(getRoute().name).toBe('Balance');
});
