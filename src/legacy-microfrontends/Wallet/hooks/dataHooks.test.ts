/*
 * Runs the wallet's hooks inside a rendered app against scripted answers, and checks what they
 * return as well as what they send. One shop is opened before the tests and shared by them. Each
 * test scripts its answers by method and path first, then renders, then waits for the state to
 * settle. The scripted paths include the query string, so the exact address is under test too.
 */
import {act, waitFor} from '@testing-library/react-native';
import {answerWith, openShop, renderHookInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {
  useCreateDisbursementOnDemand,
  useGetBankInformation,
  useGetDisbursementDetail,
  useGetFailedDisbursementsFlag,
  useGetGames,
  useGetWalletTransactions,
  useModalState,
  useRechargeBag,
  useSaveBankInformation,
} from '.';
import type {QuickPayoutResult} from '../services/types';

let shop: Shop;
beforeAll(async () => {
  shop = await openShop();
});

/**
 * Hands back the live result: read result.current again after each wait, since a value taken
 * earlier belongs to an older render.
 */
const render = <Result>(useTested: () => Result) => renderHookInApp(useTested, {shop}).result;

// A number of ten digits keeps its last four, so 1234567890 becomes ******7890, while 1234 stays
// whole. A missing bank gives an empty description, and a null answer stays null.
it.each([
  {
    answer: {accountNumber: '1234567890', bank: {bankDescription: 'BANCOLOMBIA'}, accountType: {name: 'Ahorros'}},
    account: {maskedAccountNumber: '******7890', bankDescription: 'BANCOLOMBIA', accountTypeName: 'Ahorros'},
  },
  {answer: {accountNumber: '1234'}, account: {maskedAccountNumber: '1234', bankDescription: ''}},
  {answer: {accountNumber: ''}, account: {accountNumber: '', bankDescription: ''}},
  {answer: null, account: null},
])('reads the bank account of $answer', async ({answer, account}) => {
  answerWith({[`GET /orchestrator/bank-info?storeId=${shop.store.id}`]: [{data: answer}]});
  const result = render(useGetBankInformation);
  // Waits on loading rather than data, because in the last case data is null even after the answer
  // has come.
  await waitFor(() => expect(result.current.loading).toBe(false));
  if (account) expect(result.current.data).toMatchObject(account);
  else expect(result.current.data).toBeNull();
});

it('gives charges of a payout their sign, and asks for no other address than that of its id', async () => {
  // A sale can be marked by isNegative, by its type, or by neither. The first two turn into -5000
  // and -3000; NEGATIVE_ENTRY does not count as a mark, so 9000 stays.
  const salesDetail = [
    {value: 5000, isNegative: true, transactionType: 'DISBURMENT_DETAIL'},
    {value: 3000, isNegative: false, transactionType: 'DISBURSEMENT_DETAIL_NEGATIVE'},
    {value: 9000, isNegative: false, transactionType: 'NEGATIVE_ENTRY'},
  ];
  // The id holds a slash and a question mark. Encoded as %2F and %3F they stay inside one path
  // segment, and cannot lead the request to the bank-info address.
  answerWith({
    [`GET /orchestrator/wallet/${shop.store.id}/disbursement/..%2Fbank-info%3Fa`]: [{data: {salesDetail}}],
  });
  const result = render(() => useGetDisbursementDetail({onMountArgs: ['../bank-info?a']}));
  await waitFor(() => expect(result.current.data).toBeTruthy());
  expect(result.current.data?.salesDetail.map(({value}) => value)).toEqual([-5000, -3000, 9000]);
});

it('tells a failed summary from an empty one', async () => {
  // The refusal has to surface as an error; swallowed, it would look like a store without
  // transactions.
  answerWith({[`GET /orchestrator/wallet/transaction-by-store-id/${shop.store.id}`]: [{status: 403}]});
  const result = render(useGetWalletTransactions);
  await waitFor(() => expect(result.current.error).toBeTruthy());
});

it('leaves out games that are switched off', async () => {
  // The third game has no enabled field and is left out as well: only enabled: true keeps a game.
  const games = [{id: 1, enabled: true}, {id: 2, enabled: false}, {id: 3}];
  answerWith({'GET /orchestrator/wallet-gamification/games?categoryId=6': [{data: {games}}]});
  const result = render(useGetGames);
  await waitFor(() => expect(result.current.data).toEqual([{id: 1, enabled: true}]));
});

it('asks for failed payouts in the time zone of the phone', async () => {
  // Read from the runtime, so the test holds on a machine in any zone. It is encoded below because
  // names such as America/Bogota contain a slash.
  const {timeZone} = Intl.DateTimeFormat().resolvedOptions();
  const query = `date=2024-01-31&errorName=nit_errado&storeId=${shop.store.id}&timezone=${encodeURIComponent(timeZone)}`;
  const path = `GET /orchestrator/wallet/disbursements/check-failed?${query}`;
  answerWith({[path]: [{data: {failed: true}}]});
  const result = render(() => useGetFailedDisbursementsFlag({onMountArgs: ['2024-01-31']}));
  await waitFor(() => expect(result.current.data).toEqual({failed: true}));
});

it('sends an account for the open store, and what is said otherwise over that', async () => {
  const path = 'POST /orchestrator/bank-info/create-or-update';
  answerWith({[path]: [{data: {}}]});
  const result = render(() => useSaveBankInformation({onMount: false}));
  // There is no storeId here, as the hook must add it from the session. The false in active must
  // be sent, not dropped as if it were empty.
  const account = {bankId: 7, accountTypeId: 1, accountNumber: '0099', active: false};
  await act(() => result.current.query(account));
  expect(sentTo(path)[0]?.body).toEqual({storeId: shop.store.id, ...account});
});

it('moves money under the key that it is given', async () => {
  const {id} = shop.store;
  const recharge = `POST /orchestrator/wallet-money-flow/recharge/${id}`;
  const payout = `POST /orchestrator/wallet/disbursements/generate-on-demand?storeId=${id}`;
  // Answers are used up in order: the first try of the payout gets a 503, the second succeeds.
  answerWith({[recharge]: [{data: {balanceAvailable: 50}}], [payout]: [{status: 503}, {data: {}}]});

  // The hooks share one component, so a modal opened by the payout shows up in the same result.
  // With onMount: false nothing is sent until query is called.
  const result = render(() => ({
    recharge: useRechargeBag({onMount: false}),
    payout: useCreateDisbursementOnDemand({onMount: false}),
    successfulCreateDisbursement: useModalState<QuickPayoutResult>(),
    errorCreateDisbursement: useModalState<QuickPayoutResult>(),
  }));
  await act(() => result.current.recharge.query(20, 'recharge-1'));
  // The answer holds only the balance; rechargedAmount is the 20 passed to query.
  expect(result.current.recharge.data).toEqual({balanceAvailable: 50, rechargedAmount: 20});

  const amounts = {totalDisbursement: 5, subTotalDisbursement: 10};
  // Takes the modals from the current render at each call, so the second try does not work with
  // those of the first. The key stays the same for both.
  const pay = () => {
    const {successfulCreateDisbursement, errorCreateDisbursement} = result.current;
    const request = {...amounts, successfulCreateDisbursement, errorCreateDisbursement, key: 'payout-1'};
    return act(() => result.current.payout.query(request));
  };
  await pay();
  await waitFor(() => expect(result.current.errorCreateDisbursement).toMatchObject({opened: true, value: amounts}));
  // The failed request ends as an opened modal, so the hook itself reports no error.
  expect(result.current.payout.error).toBeNull();
  await pay();
  await waitFor(() => expect(result.current.successfulCreateDisbursement.opened).toBe(true));

  // Both tries of the payout carry payout-1, by which a server can tell a repeat from a second
  // payout.
  const keys = [recharge, payout].flatMap((path) => sentTo(path).map(({headers}) => headers['idempotency-key']));
  expect(keys).toEqual(['recharge-1', 'payout-1', 'payout-1']);
});
