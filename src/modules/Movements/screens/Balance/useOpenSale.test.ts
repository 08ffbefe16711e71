/*
 * Renders useOpenSale in the test app, calls the function it returns with one transaction and
 * compares the route that is current afterwards. The table walks through the branches of the hook,
 * and the last test takes the permissions away. The cases share one shop and vary the same base
 * sale by spreading it.
 */
import {act, screen} from '@testing-library/react-native';
import {TransactionPaymentType, TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {Transaction} from '@/modules/Transactions/types';
import {currentRoute, openShop, renderHookInApp, type Shop} from '@/testing/renderInApp';
import {useOpenSale} from './useOpenSale';

const {PAID, IN_PROGRESS, REJECTED} = TransactionStatus;
const {CASH, M_POS} = TransactionPaymentType;

const sale = {id: 'row', transactionId: 'sale', storeId: 'sol', userId: 'ana', value: 900} as Transaction;
/**
 * The terminal id is a number here but stands in quotes in the expected JSON, so the conversion to
 * a string is tested too.
 */
const byTerminal = {...sale, paymentTypeId: M_POS, paymentsData: {terminal_id: 77}};
const refused = {...byTerminal, transactionStatusId: REJECTED};

/**
 * The payments data is compared as JSON text, so its key names and spacing count.
 */
const statusPage = (paymentsData: string) => ({
  name: 'PosTransactionStatus',
  params: {
    transactionType: 0,
    transactionData: {id: 'row', storeId: 'sol', userId: 'ana', value: 900, paymentsData},
    mposTrxStatus: 'inProgress',
  },
});

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

// The first transaction is both a part payment and by terminal, so it would open the wrong page if
// the payment type were checked first.
it.each([
  {
    name: 'payment of a debt, also by terminal',
    transaction: {...byTerminal, isPartialPayment: true},
    opens: {name: 'TransactionDetail', params: {transactionId: 'sale', isPayment: true, paymentId: 'row'}},
  },
  {
    name: 'sale in cash',
    transaction: {...sale, paymentTypeId: CASH, transactionStatusId: PAID},
    opens: {name: 'TransactionDetail', params: {transactionId: 'sale'}},
  },
  {
    name: 'sale that the terminal refused',
    transaction: refused,
    opens: {name: 'TransactionReceipt', params: {transaction: refused}},
  },
  {
    name: 'sale that runs on the terminal',
    transaction: {...byTerminal, transactionStatusId: IN_PROGRESS},
    opens: statusPage('{"terminalId":"77"}'),
  },
  {
    name: 'running sale of an unknown terminal',
    transaction: {...byTerminal, transactionStatusId: IN_PROGRESS, paymentsData: null},
    opens: statusPage('{"terminalId":""}'),
  },
])('opens the page of a $name', ({transaction, opens}) => {
  const {result} = renderHookInApp(useOpenSale, {shop});
  act(() => result.current(transaction));
  // The navigator gives each route a key of its own, so any value will do.
  expect(currentRoute()).toEqual({...opens, key: expect.anything()});
});

it('opens nothing for a user who may not change sales', () => {
  const {result} = renderHookInApp(useOpenSale, {shop, session: {permissions: []}});
  const start = currentRoute();
  act(() => result.current(sale));
  // The key is compared here as well, so even a second copy of the same page would be noticed.
  expect(currentRoute()).toEqual(start);
  expect(screen.getByText('No tienes permisos para realizar esta acción')).toBeVisible();
});
