import {act, waitFor} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {useAddContact} from '@/modules/Contact/hooks/useAddContact';
import {useCreatePayments} from '@/modules/Contact/hooks/useCreatePayments';
import {useGetTransactionsByContact} from '@/modules/Contact/hooks/useGetTransactionsByContact';
import {useGetBalanceDebts} from '@/modules/Contact/screens/Debts/useGetBalanceDebts';
import {useGetPaginatedContactsDebts} from '@/modules/Contact/screens/Debts/useGetPaginatedContactsDebts';
import {useToastStore} from '@/modules/core/toast/useToast';
import {useDeleteTransaction} from '@/modules/Transactions/screens/DeleteTransaction/useDeleteTransaction';
import {useNewExpenseLogicFormEdit} from '@/modules/Transactions/screens/EditExpense/useNewExpenseLogicFormEdit';
import type {TransactionFields} from '@/modules/Transactions/types';
import {failRequests, openShop, renderHookInApp, server, type Shop} from '@/testing/renderInApp';
import {useDeleteTransactionPayment} from '../screens/DeleteTransaction/useDeleteTransactionPayment';
import {useCreateTransaction} from './useCreateTransaction';
import {useGetTransactionDetail} from './useGetTransactionDetail';
import {useUpdateTransaction} from './useUpdateTransaction';

let shop: Shop;

beforeEach(async () => {
  server.backend.reset();
  shop = await openShop({products: ['rice', 'shirt']});
});

const open = <Result,>(useScreen: () => Result) => renderHookInApp(useScreen, {shop}).result;

async function openDetail(transactionId: string) {
  const detail = open(() => useGetTransactionDetail({transactionId}));
  await waitFor(() => expect(detail.current.isLoading).toBe(false));
  return detail;
}

const sale: TransactionFields = {
  transactionTypeId: 1,
  transactionStatusId: 1,
  paymentTypeId: 1,
  value: 20_000,
  date: new Date('2026-12-30T15:00:00Z'),
  description: 'Mesa 4',
};
const discounts = [{id: 'd1', name: 'discount', value: 0.333333}];
const rice = {id: 'rice', productId: 'rice', name: 'Arroz', price: 1_000, amount: 2, isVisible: true};
const shirt = {variantId: 'M', productId: 'shirt', productName: 'Camisa', name: 'M', price: 900, quantity: 1};

it('keeps a sale as it was recorded, changed and deleted', async () => {
  const {createTransaction} = open(useCreateTransaction).current;
  const id = (await act(() => createTransaction({transactionData: {transaction: sale, discounts}})))!;

  const detail = await openDetail(id);
  expect(detail.current).toMatchObject({
    employee: 'Ana Ruiz',
    transaction: {...sale, originalAmount: 30_000, discount: 10_000, hasProducts: false, transactionCount: 1},
  });

  const {updateTransaction} = open(useUpdateTransaction).current;
  const transaction = {value: 2_900, description: ''};
  const transactionDetail = {transaction, products: [rice], variants: [shirt], discounts: []};
  await act(() => updateTransaction({transactionId: id, transactionDetail, seen: {transaction: sale, discounts}}));
  await waitFor(() =>
    expect(detail.current).toMatchObject({
      discounts: [],
      transaction: {...sale, ...transaction, originalAmount: 2_900, discount: 0, productsCount: 2},
      transactionProducts: [
        {productId: 'rice', amount: 2, price: 1_000, isVisible: 1},
        {variantId: 'M', quantity: 1, amount: 1, productName: 'Camisa'},
      ],
    }),
  );

  const {deleteTransaction} = open(() => useDeleteTransaction(id)).current;
  await act(() => deleteTransaction());
  expect((await shop.get(`/core/transactions/${id}`)).status).toBe(404);
});

it('shows a changed sale also while the line is too weak to fetch it', async () => {
  const {createTransaction} = open(useCreateTransaction).current;
  const id = (await act(() => createTransaction({transactionData: {transaction: sale, discounts}})))!;
  const detail = await openDetail(id);

  failRequests({method: 'GET', path: `/core/transactions/${id}`, status: 503, times: 3});
  const {updateTransaction} = open(useUpdateTransaction).current;
  const transactionDetail = {transaction: {value: 2_900}, products: [rice], variants: [shirt], discounts: []};
  await act(() => updateTransaction({transactionId: id, transactionDetail, seen: {transaction: sale, discounts}}));
  expect(detail.current).toMatchObject({
    transaction: {...sale, value: 2_900, discount: 0, productsCount: 2},
    transactionProducts: [
      {productId: 'rice', amount: 2},
      {variantId: 'M', amount: 1},
    ],
  });
});

it.each([
  {who: 'another phone', isOwn: false},
  {who: 'a form that got no answer', isOwn: true},
])('says which products $who has put into a purchase', async ({isOwn}) => {
  const {createTransaction} = open(useCreateTransaction).current;
  const buyRice = (amount: number) => ({
    transaction: {...sale, transactionTypeId: 2 as const, value: amount * 1_000, date: new Date()},
    products: [{...rice, amount}],
    variants: [],
  });
  const purchase = buyRice(2);
  const transactionId = (await act(() => createTransaction({transactionData: purchase})))!;
  const there = {transaction: {value: 2_900}, products: [rice], variants: [shirt]};
  if (isOwn) {
    const {updateTransaction} = open(useUpdateTransaction).current;
    failRequests({method: 'PATCH', path: '/core/transactions', status: 503, times: 3, afterwards: true});
    await act(() => updateTransaction({transactionId, transactionDetail: there, seen: purchase}));
  } else {
    await shop.patch(`/core/transactions/${transactionId}`, there);
  }

  const {handleSubmitEdit} = open(() => useNewExpenseLogicFormEdit({transactionId})).current;
  await act(() => handleSubmitEdit(buyRice(3), purchase));
  expect((await shop.get(`/core/transactions/${transactionId}`)).body.transaction.value).toBe(2_900);
  expect(useToastStore.getState().toast.description).toMatch(/^Ahora dice: .*1 Camisa \(M\), \$2\.900\./);
});

async function addClient(name: string) {
  const {addContactFn} = open(() => useAddContact(1)).current;
  await act(() => addContactFn({name, phone: name, countryId: 1, contactTypeId: 1}));
  return transactionStore.getState().contact!;
}

it('says what is left of a sale that another phone has made a debt, and got a payment for', async () => {
  const {id: contactId} = await addClient('Marta');
  const {createTransaction} = open(useCreateTransaction).current;
  const transactionId = (await act(() => createTransaction({transactionData: {transaction: sale}})))!;
  const detail = await openDetail(transactionId);

  const debt = {transactionStatusId: 2, paymentTypeId: 6, contactId};
  await shop.patch(`/core/transactions/${transactionId}`, {transaction: debt});
  await shop.post('/core/payments', [{id: 'p', transactionId, value: 5_000, date: 1, paymentTypeId: 1}]);

  const {updateTransaction} = open(useUpdateTransaction).current;
  const transactionDetail = {transaction: {description: 'Mesa 5'}};
  await act(() => updateTransaction({transactionId, transactionDetail, seen: {transaction: sale}}));
  await waitFor(() => expect(detail.current).toMatchObject({transaction: {isPending: true}, totalPayments: 5_000}));
});

it('shows what a client owes after each write', async () => {
  const {id: contactId} = await addClient('Marta');
  const debts = open(useGetBalanceDebts);
  const groups = open(() => useGetPaginatedContactsDebts({transactionTypeIds: ['1']}));
  const expectOwed = (salesDebts: number) => waitFor(() => expect(debts.current.data).toMatchObject({salesDebts}));

  const {createTransaction} = open(useCreateTransaction).current;
  const debt = {...sale, transactionStatusId: 2, paymentTypeId: 6, contactId} as const;
  const transactionId = (await act(() => createTransaction({transactionData: {transaction: debt}})))!;
  await expectOwed(20_000);
  const group = {contactName: 'Marta', amount: 20_000, contact: {phone: 'Marta'}};
  await waitFor(() => expect(groups.current.debts).toMatchObject([group]));

  const {userId} = shop;
  const payment = {transactionId, value: 5_000.1, date: 0, userId, description: 'Abono', paymentTypeId: '4'};
  const {createPayments} = open(useCreatePayments).current;
  await act(() => createPayments([payment, {...payment, value: 0.2}]));
  await expectOwed(14_999.7);
  const detail = await openDetail(transactionId);
  expect(detail.current).toMatchObject({totalPayments: 5_000.3, payments: [{paymentTypeId: 4}, {}]});

  const {deleteTransactionPayment} = open(useDeleteTransactionPayment).current;
  const [first, second] = detail.current.payments;
  await act(() => deleteTransactionPayment(first!.id));
  await expectOwed(19_999.8);
  await waitFor(() => expect(detail.current).toMatchObject({payments: [{id: second!.id}]}));
  await act(() => deleteTransactionPayment(second!.id));
  await expectOwed(20_000);

  const {updateTransaction} = open(useUpdateTransaction).current;
  const transaction = {transactionStatusId: 1, paymentTypeId: 1} as const;
  await act(() => updateTransaction({transactionId, transactionDetail: {transaction}, seen: {transaction: debt}}));
  await expectOwed(0);

  const deletedId = (await act(() => createTransaction({transactionData: {transaction: debt}})))!;
  await expectOwed(20_000);
  const {deleteTransaction} = open(() => useDeleteTransaction(deletedId)).current;
  await act(() => deleteTransaction());
  await expectOwed(0);
});

it('looks for a payment that it has never seen before it calls it gone', async () => {
  const {id: contactId} = await addClient('Juana');
  const transaction = {...sale, storeId: shop.store.id, date: 0, transactionStatusId: 2, paymentTypeId: 6, contactId};
  const transactionId = (await shop.post('/core/transactions', {transaction})).body.id as string;
  await openDetail(transactionId);
  const payment = {id: 'elsewhere', transactionId, userId: shop.userId, value: 5_000, date: 0, paymentTypeId: 1};
  await shop.post('/core/payments', [{...payment, description: ''}]);

  failRequests({path: '/orchestrator/payment/by-transaction', status: 503});
  const detail = open(() => useGetTransactionDetail({transactionId, paymentId: payment.id}));
  expect(detail.current).toMatchObject({isLoading: true, isGone: false});
  await waitFor(() => expect(detail.current).toMatchObject({isLoading: false, isError: true, isGone: false}));
  server.backend.switches.restore();
  await act(() => detail.current.refetch());
  expect(detail.current).toMatchObject({isError: false, payment: {value: 5_000}});

  await shop.delete(`/core/payments/${payment.id}`);
  await act(() => detail.current.refetch());
  expect(detail.current).toMatchObject({isError: false, isGone: true});
});

it('tells a client who is there already from another failure', async () => {
  await addClient('Luis');
  await addClient('luis');
  expect(useToastStore.getState().toast.title).toMatch(/^Ya existe un cliente/);
});

it('reads the debts of a client page by page', async () => {
  const {id: contactId} = await addClient('Pedro');
  const transaction = {...sale, storeId: shop.store.id, date: 0, transactionStatusId: 2, paymentTypeId: 6, contactId};
  for (let count = 0; count < 21; count++) await shop.post('/core/transactions', {transaction});

  const debts = open(() => useGetTransactionsByContact({contactId, type: 'debts'}));
  await waitFor(() => expect(debts.current.transactions).toHaveLength(20));
  act(() => void debts.current.loadMore?.());
  await waitFor(() => expect(debts.current.transactions).toHaveLength(21));
});

it('empties what a corrected sale no longer has, when the answer to the first version was lost', async () => {
  const {id: contactId} = await addClient('Rosa');
  const {createTransaction} = open(useCreateTransaction).current;
  failRequests({method: 'POST', path: '/core/transactions', status: 503, times: 3, afterwards: true});
  const debt = {...sale, transactionStatusId: 2, paymentTypeId: 6, contactId} as const;
  const firstVersion = {transaction: debt, products: [rice], variants: [shirt], discounts};
  expect(await act(() => createTransaction({transactionData: firstVersion}))).toBeUndefined();

  const id = (await act(() => createTransaction({transactionData: {transaction: {...sale, value: 500}}})))!;
  const {transaction, products, discounts: stored} = (await shop.get(`/core/transactions/${id}`)).body;
  expect(transaction).toMatchObject({value: 500, contactId: null, transactionStatusId: 1, paymentTypeId: 1});
  expect([products, stored]).toEqual([[], []]);
  const owed = await shop.get(`/core/balance/${shop.store.id}/contacts/${contactId}/debts`);
  expect(owed.body.debts ?? 0).toBe(0);
});

it('changes a payment whose answer was lost, but not one over several debts', async () => {
  const {id: contactId} = await addClient('Olga');
  const debt = {...sale, storeId: shop.store.id, date: Date.now(), transactionStatusId: 2, paymentTypeId: 6, contactId};
  const addDebt = async () => (await shop.post('/core/transactions', {transaction: debt})).body.id as string;
  const debts = [await addDebt(), await addDebt()];
  const pay = (value: number, transactionIds: string[]) =>
    transactionIds.map((transactionId) => ({
      transactionId,
      value,
      date: 0,
      userId: shop.userId,
      description: '',
      paymentTypeId: 1,
    }));
  const readPayments = async () => {
    const answers = await Promise.all(debts.map((id) => shop.get(`/orchestrator/payment/by-transaction/${id}`)));
    return answers.map(({body}) => body.map(({value}: {value: number}) => value));
  };
  const payTwice = async (first: object[], second: object[], doMeanwhile = async () => {}) => {
    const {createPayments} = open(useCreatePayments).current;
    failRequests({path: '/core/payments', status: 503, times: 3, afterwards: true});
    await act(() => createPayments(first as never));
    await doMeanwhile();
    await act(() => createPayments(second as never));
  };

  await payTwice(pay(10, debts.slice(0, 1)), pay(20, debts.slice(0, 1)));
  expect(await readPayments()).toEqual([[20], []]);
  await payTwice(pay(30, debts), pay(40, debts.slice(0, 1)));
  expect(await readPayments()).toEqual([[20, 30], [30]]);

  await payTwice(pay(50, debts), pay(50, debts), async () => {
    const {body} = await shop.get(`/orchestrator/payment/by-transaction/${debts[1]}`);
    await shop.delete(`/core/payments/${body.find(({value}: {value: number}) => value === 50).id}`);
    expect(await readPayments()).toEqual([[20, 30, 50], [30]]);
  });
  expect(await readPayments()).toEqual([
    [20, 30, 50],
    [30, 50],
  ]);

  await payTwice(pay(60, debts.slice(0, 1)), pay(70, debts));
  expect((await readPayments())[0]).toContain(60);
});
