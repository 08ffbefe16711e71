/*
 * Tests the two buttons and the stored requests that open a new sale, by the route the app ends
 * on. The tests render through show, which grants the permission to create and a connection unless
 * told otherwise. Requests are put into storage before rendering, since the component reads them
 * on focus.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {currentRoute, openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {MovementsActions} from './MovementsActions';

const mayCreate = ['CREATE_SALES_AND_SPENCES'];

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const show = (origin?: 'DEBT', {permissions = mayCreate, isConnected = true} = {}) =>
  renderInApp(<MovementsActions origin={origin} />, {shop, session: {permissions}, isConnected});
const isSaleOpen = () => currentRoute()?.name === 'NewSaleBottomSheet';

it.each([
  {origin: undefined, sale: 'BALANCE', tabId: 1},
  {origin: 'DEBT' as const, sale: 'DEBT', tabId: 2},
])('starts a sale and a new expense from $sale', async ({origin, sale, tabId}) => {
  await show(origin);
  fireEvent.press(screen.getByText('Nueva venta'));
  const saleSheet = {name: 'NewSaleBottomSheet', params: {origin: sale, redirectClosePath: 'Balance'}};
  expect(currentRoute()).toMatchObject(saleSheet);
  act(() => navigationRef.goBack());

  // A contact left from an earlier transaction, to prove that a new expense starts without one.
  transactionStore.getState().setContact({id: 'marta'} as never);
  fireEvent.press(screen.getByText('Nuevo gasto'));
  expect(currentRoute()).toMatchObject({name: 'TransactionNewExpense', params: {tabId}});
  expect(transactionStore.getState().contact).toBeUndefined();
});

it('opens the next sale on credit above the debts alone', async () => {
  await keyValueStorage.setItem('newSaleModal', '{"openModal":true}');
  await show();
  // The balance reads another key, so the request stays in storage for the debts below.
  expect(isSaleOpen()).toBe(false);
  await show('DEBT');
  expect(isSaleOpen()).toBe(true);
});

it.each([
  {who: 'a seller', opens: true},
  {who: 'a seller without connection', isConnected: false, opens: false},
  {who: 'somebody who may not sell', permissions: [], opens: false},
])('opens the next sale that the terminal asked for, once, for $who: $opens', async ({opens, ...row}) => {
  await keyValueStorage.setItem('balanceModal', '{"openModal":true}');
  await show(undefined, row);
  expect(isSaleOpen()).toBe(opens);
  // Mounting again shows that the seller's request is used up; the other two still cannot sell, so
  // theirs opens nothing.
  screen.unmount();
  await show(undefined, row);
  expect(isSaleOpen()).toBe(false);
});
