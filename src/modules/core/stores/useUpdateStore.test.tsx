import {notifyManager, QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import type {Store} from './Store';
import {useUpdateStore} from './useUpdateStore';

const sol: Store = {
  id: 'sol',
  name: 'Tienda Sol',
  urlName: 'sol',
  latitude: '4.6',
  countryId: 1,
  storeTypeId: 2,
  userType: 1,
  createdAt: '2024-01-01',
};
const luna: Store = {...sol, id: 'luna', name: 'Café Luna', urlName: 'luna', latitude: null, userType: 2};

const mockSession = {store: sol, user: {id: 'ana'}, setStore: jest.fn()};
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: () => mockSession}));
jest.mock('@/platform/random', () => ({random: {uuid: () => 'key'}}));

notifyManager.setScheduler(queueMicrotask);

let put: jest.SpyInstance;
let queryClient: QueryClient;

beforeEach(() => {
  jest.clearAllMocks();
  put = jest.spyOn(ApiProvider.prototype, 'put');
  queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}, mutations: {gcTime: Infinity}}});
  queryClient.setQueryData(['get-stores', 'ana'], [sol, luna]);
});

function openUpdate() {
  const wrapper = ({children}: {children: ReactNode}) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const {result} = renderHook(() => useUpdateStore(), {wrapper});
  return (changes: Partial<Store>) => act(async () => void (await result.current.updateStore(changes)));
}

const isListStale = () => queryClient.getQueryState(['get-stores', 'ana'])?.isInvalidated;

it("saves the session's store and keeps what the answer leaves out", async () => {
  const {userType, createdAt, ...answer} = {...sol, name: 'Sol'};
  put.mockResolvedValue({data: [answer]});
  await openUpdate()({name: 'Sol'});

  const sent = {id: 'sol', name: 'Sol', url_name: 'sol', latitude: '4.6', country_id: 1, store_type_id: 2};
  expect(put.mock.calls).toEqual([['/store/update', [sent], {key: 'key'}]]);
  expect(mockSession.setStore).toHaveBeenCalledWith({...sol, name: 'Sol'});
  expect(isListStale()).toBe(true);
});

it("saves another store with its own address and position, and leaves the session's store alone", async () => {
  put.mockResolvedValue({data: [luna]});
  await openUpdate()({id: 'luna', phone: '300'});

  expect(put.mock.calls[0][1]).toMatchObject([{id: 'luna', url_name: 'luna', latitude: null, phone: '300'}]);
  expect(mockSession.setStore).not.toHaveBeenCalled();
  expect(isListStale()).toBe(true);
});

it('starts the session again when the back end no longer lists the store', async () => {
  put.mockResolvedValue({data: []});
  await openUpdate()({name: 'Sol'});
  expect(mockSession.setStore).toHaveBeenCalledWith(null);
});

it('leaves the session as it was when saving fails', async () => {
  put.mockRejectedValue(new Error('offline'));
  await openUpdate()({name: 'Sol'});
  expect(mockSession.setStore).not.toHaveBeenCalled();
});
