/*
 * Tests the paginated lists of sales and expenses from the hook down to the repository, whose page
 * request is mocked. The mock cuts its pages from ids, which a test changes to play a sale
 * recorded in between. A test mounts a list with open, lets fetches settle, and compares the rows
 * with the page numbers asked for. The shop is shared; the mock, the filters and the chosen day
 * are set anew before each test.
 */
import {act, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {ROLE} from '@/modules/core/tables/roles';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import type {Transaction} from '@/modules/Transactions/types';
import {openShop, renderHookInApp, type Shop} from '@/testing/renderInApp';
import {useGetPaginatedExpenses} from '../screens/Balance/useGetPaginatedExpenses';
import {useGetPaginatedIncomes} from '../screens/Balance/useGetPaginatedIncomes';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const getPage = jest.spyOn(apiTransactionsRepository, 'getPaginatedTransactions');
const askedPages = () => getPage.mock.calls.map(([{page}]) => page);

const PAGE_SIZE = 3;
let ids: string[] = [];

/** Rows stand newest first, so one that is new moves all others back. */
function answerFromRows() {
  getPage.mockImplementation(async ({page = 1}) => {
    // With five rows, page 1 holds three and names page 2; page 2 holds two, fewer than PAGE_SIZE,
    // and names none. A last page that is exactly full still names another, which then comes back
    // empty.
    const result = ids.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map((id) => ({id}) as Transaction);
    return {result, nextPage: result.length === PAGE_SIZE ? page + 1 : undefined};
  });
}

function open(useList: () => ReturnType<typeof useGetPaginatedIncomes>, userType: ROLE = ROLE.OWNER) {
  const {result} = renderHookInApp(useList, {shop, session: {userType}});
  return {
    result,
    listed: () => result.current.transactions.map(({id}) => id),
    loadMore: () => settleAfter(result.current.loadMoreTransactions),
  };
}

/** The list hears of an answer a moment after it has come. */
const settleAfter = (fetch?: () => Promise<unknown>) =>
  act(async () => {
    await fetch?.();
    await new Promise((settled) => setTimeout(settled));
  });

beforeEach(() => {
  getPage.mockReset();
  useMovementsFiltersStore.getState().resetFilters();
  dateRangePickerStore
    .getState()
    .setSelectedDate({startDate: '2024-05-13T05:00:00.000Z', endDate: '2024-05-14T04:59:59.999Z'});
});

it.each([
  {role: ROLE.OWNER, asksFor: ['ana', 'eva']},
  {role: ROLE.COOK, asksFor: ['ana', 'eva']},
  {role: ROLE.EMPLOYEE_LIMITED, asksFor: 'the user alone'},
])('asks as role $role for the movements of $asksFor', async ({role, asksFor}) => {
  const filters = useMovementsFiltersStore.getState();
  // Set before the clients, yet expected after them: the order in contactId comes from the hook
  // and not from the order of choosing.
  filters.setProvidersFilter([{id: 'mill'}]);
  filters.setClientsFilter([{id: 'marta'}]);
  filters.setEmployeesFilter([{id: 'ana'}, {id: 'eva'}]);
  ids = [];
  answerFromRows();

  const {result} = open(() => useGetPaginatedExpenses('rice'), role);
  expect(result.current).toMatchObject({isLoading: true, isEmpty: false});
  await waitFor(() => expect(result.current).toMatchObject({isLoading: false, isEmpty: true}));
  // A limited employee's own id replaces the chosen ana and eva, while a cook's request keeps
  // them.
  expect(getPage).toHaveBeenCalledWith({
    storeId: shop.store.id,
    startDate: Date.parse('2024-05-13T05:00:00.000Z'),
    endDate: Date.parse('2024-05-14T04:59:59.999Z'),
    contactId: ['marta', 'mill'],
    transactionStatusId: [1],
    userId: Array.isArray(asksFor) ? asksFor : [shop.userId],
    paymentTypeId: [],
    transactionTypeId: 2,
    search: 'rice',
    page: 1,
  });
});

it('lists every row once, also when a sale is recorded between two pages', async () => {
  ids = ['e', 'd', 'c', 'b', 'a'];
  answerFromRows();
  const {result, listed, loadMore} = open(useGetPaginatedIncomes);
  await waitFor(() => expect(listed()).toEqual(['e', 'd', 'c']));

  // The new row moves c from page 1 to page 2, which is now c, b, a. So c arrives twice and is
  // listed once, by its id.
  ids = ['f', ...ids];
  await loadMore();
  expect(listed()).toEqual(['e', 'd', 'c', 'b', 'a']);
  expect(askedPages()).toEqual([1, 2]);

  await loadMore();
  expect(askedPages()).toEqual([1, 2, 3]);
  expect(result.current.loadMoreTransactions).toBeUndefined();
});

it('shows a new sale soon, however far somebody has scrolled', async () => {
  ids = Array.from({length: 30}, (_, index) => `old ${index}`);
  answerFromRows();
  const {listed, loadMore} = open(useGetPaginatedIncomes);
  await waitFor(() => expect(listed()).toHaveLength(3));
  for (let page = 2; page <= 8; page++) await loadMore();
  expect(listed()).toHaveLength(24);

  // Forgets the calls so far but keeps the answers, which mockReset would drop too.
  getPage.mockClear();
  ids = ['new', ...ids];
  // Eight pages are loaded, 8 * 3 = 24 rows. The refresh stops after five of them, which leaves 5
  // * 3 = 15.
  await settleAfter(() => queryClient.invalidateQueries({queryKey: ['get-incomes']}));
  expect(listed()[0]).toBe('new');
  expect(askedPages()).toEqual([1, 2, 3, 4, 5]);

  // Scrolling on is no refresh, so the limit does not hold: page 6 is added, 15 + 3 = 18.
  await loadMore();
  expect(listed()).toHaveLength(18);
});

it('keeps the rows when the next page fails, and tries it again when asked to', async () => {
  ids = ['d', 'c', 'b', 'a'];
  answerFromRows();
  const {result, listed, loadMore} = open(useGetPaginatedIncomes);
  await waitFor(() => expect(listed()).toEqual(['d', 'c', 'b']));

  getPage.mockRejectedValue(new Error('No connection'));
  await loadMore();
  // A failed later page is reported apart from isError, and loadMoreTransactions is withdrawn, so
  // that scrolling does not repeat the request.
  expect(result.current).toMatchObject({isError: false, hasMoreFailed: true, loadMoreTransactions: undefined});
  expect(listed()).toEqual(['d', 'c', 'b']);

  answerFromRows();
  act(() => result.current.tryMoreAgain());
  await waitFor(() => expect(listed()).toEqual(['d', 'c', 'b', 'a']));
});

it('never takes a failure for an empty list, nor the rows away that were there', async () => {
  getPage.mockRejectedValue(new Error('No connection'));
  const {result, listed} = open(useGetPaginatedIncomes);
  await waitFor(() => expect(result.current).toMatchObject({isError: true, isEmpty: false}));

  ids = ['a'];
  answerFromRows();
  await settleAfter(result.current.refetch);
  expect(result.current.isError).toBe(false);
  expect(listed()).toEqual(['a']);

  // This time rows are there, so the failed refetch must neither remove them nor set isError.
  getPage.mockRejectedValue(new Error('No connection'));
  await settleAfter(result.current.refetch);
  expect(result.current.isError).toBe(false);
  expect(listed()).toEqual(['a']);
});
