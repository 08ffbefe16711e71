import {dehydrate, hydrate, QueryClient, QueryClientProvider, useIsRestoring, useQuery} from '@tanstack/react-query';
import {persistQueryClientRestore, persistQueryClientSave} from '@tanstack/react-query-persist-client';
import {renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {signIn} from '@/testing/identity';
import {asyncStoragePersister, fetchOncePerStart, getKeptCacheMark, queryClient} from './queryClient';
import {QueryClientProviderV4} from './QueryClientProviderV4';

beforeEach(async () => {
  signIn('ana');
  await keyValueStorage.clear();
});

const oldSale = {id: 'old', date: new Date(Date.now() - 3_600_000)};
const newSale = {id: 'new', date: new Date()};
const fetchSales = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 200, [newSale])));

const AppRunning = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const openSales = (wrapper = AppRunning) =>
  renderHook(() => useQuery({queryKey: ['get-incomes'], queryFn: fetchSales, refetchOnMount: fetchOncePerStart}), {
    wrapper,
  });

it.each([
  {clock: 'goes on', hoursAgo: 1},
  {clock: 'was set back', hoursAgo: -1},
])('shows what the last run has left, and fetches it once per start when the clock $clock', async ({hoursAgo}) => {
  fetchSales.mockClear();
  const lastRun = new QueryClient();
  lastRun.setQueryData(['get-incomes'], [oldSale], {updatedAt: Date.now() - hoursAgo * 3_600_000});
  await persistQueryClientSave({queryClient: lastRun, persister: asyncStoragePersister});
  await waitFor(async () => expect(await keyValueStorage.getItem('REACT_QUERY_OFFLINE_CACHE')).toContain('old'));
  lastRun.clear();

  const first = openSales(QueryClientProviderV4);
  await waitFor(() => expect(first.result.current.data).toEqual([oldSale]));
  await waitFor(() => expect(first.result.current.data).toEqual([newSale]));
  first.unmount();

  openSales().unmount();
  expect(fetchSales).toHaveBeenCalledTimes(1);

  await queryClient.invalidateQueries({queryKey: ['get-incomes']});
  const third = openSales();
  expect(fetchSales).toHaveBeenCalledTimes(2);
  await waitFor(() => expect(third.result.current.isFetching).toBe(false));
  third.unmount();
  queryClient.clear();
});

it.each([null, 'luis'])('shows nothing of what ana has left when %s opens the app', async (next) => {
  queryClient.setQueryData(['get-incomes'], [oldSale]);
  await persistQueryClientSave({queryClient, persister: asyncStoragePersister});
  const readKept = () => keyValueStorage.getItem('REACT_QUERY_OFFLINE_CACHE');
  await waitFor(async () => expect(await readKept()).toContain('old'), {timeout: 3000});
  queryClient.clear();

  signIn(next);
  const app = renderHook(useIsRestoring, {wrapper: QueryClientProviderV4});
  await waitFor(() => expect(app.result.current).toBe(false));
  expect(queryClient.getQueryData(['get-incomes'])).toBeUndefined();
  expect(await readKept()).toBeNull();
  app.unmount();
});

it('leaves the last answer also after refreshes that failed, unless it was refused', async () => {
  const refused = Object.assign(new Error(), {isAxiosError: true, response: {status: 403}});
  for (const [name, failure] of [
    ['clients', new Error('503')],
    ['debts-search', refused],
  ] as const) {
    queryClient.setQueryData([name], [newSale]);
    const refresh = {queryKey: [name] as const, queryFn: () => Promise.reject(failure), retry: false, staleTime: 0};
    await expect(queryClient.fetchQuery(refresh)).rejects.toBe(failure);
  }
  await persistQueryClientSave({queryClient, persister: asyncStoragePersister});
  queryClient.clear();

  const readNames = async () =>
    (await asyncStoragePersister.restoreClient())?.clientState.queries.map((q) => q.queryKey);
  await waitFor(async () => expect(await readNames()).toEqual([['clients']]), {timeout: 3000});
  await persistQueryClientRestore({queryClient, persister: asyncStoragePersister, buster: getKeptCacheMark()});
  expect(queryClient.getQueryState(['clients'])).toMatchObject({status: 'success', error: null, data: [newSale]});
  queryClient.clear();
});

it.each([403, 404])('asks for the rights again when something is refused with %s', async (status) => {
  queryClient.setQueryData(['get-permissions', 's1'], []);
  const refused = Object.assign(new Error(), {isAxiosError: true, response: {status}});
  await expect(
    queryClient.fetchQuery({queryKey: ['get-transaction-detail'], queryFn: () => Promise.reject(refused)}),
  ).rejects.toBe(refused);

  expect(queryClient.getQueryState(['get-permissions', 's1'])).toMatchObject({isInvalidated: true});
  queryClient.clear();
});

it('leaves only the start of a long list for the next run', () => {
  const pages = [['a'], ['b'], ['c']];
  queryClient.setQueryData(['get-incomes'], {pages, pageParams: [1, 2, 3]});
  queryClient.setQueryData(['STORE'], {name: 'Sol'});

  const kept = dehydrate(queryClient).queries.map(({state}) => state.data);
  expect(kept).toEqual([{pages: [['a'], ['b']], pageParams: [1, 2]}, {name: 'Sol'}]);
  queryClient.clear();
});

it('holds what the last run has left for a tab that is opened hours later', () => {
  const lastRun = new QueryClient();
  lastRun.setQueryData(['debts-search'], [oldSale]);
  const left = dehydrate(lastRun);
  lastRun.clear();

  jest.useFakeTimers();
  hydrate(queryClient, left);
  jest.advanceTimersByTime(3 * 3_600_000);
  jest.useRealTimers();
  expect(queryClient.getQueryData(['debts-search'])).toEqual([oldSale]);
  queryClient.clear();
});
