import '@/modules/core/language/addSignedInTexts';
import {notifyManager, QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import {useToastHost} from '@/modules/core/toast/toastHost';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {useCreateStoreForm} from './useCreateStoreForm';

const mockSession = {
  user: {id: 'ana', country_id: 1, first_name: null},
  store: null,
  setUser: jest.fn(),
  setStore: jest.fn(),
  setStores: jest.fn(),
};
jest.mock('@/modules/core/session/SessionContext', () => ({
  useSession: () => mockSession,
  useStartingSession: () => mockSession,
}));
jest.mock('@/modules/core/country/GlobalContext', () => ({useGlobalContext: () => ({nameUserApple: 'Ana'})}));

let mockIsGuided = false;
jest.mock('@/modules/Onboarding/hooks/useNewOnboarding', () => ({
  useNewOnboarding: () => ({isNewOnboardingEnabled: mockIsGuided}),
}));

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({navigate: mockNavigate})}));

notifyManager.setScheduler(queueMicrotask);

let get: jest.SpyInstance;
let post: jest.SpyInstance;
let patch: jest.SpyInstance;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  mockIsGuided = false;
  get = jest.spyOn(ApiProvider.prototype, 'get').mockResolvedValue({data: []} as never);
  post = jest.spyOn(ApiProvider.prototype, 'post').mockResolvedValue({data: {store: {id: 'sol'}}} as never);
  patch = jest.spyOn(ApiProvider.prototype, 'patch').mockResolvedValue({} as never);
  useToastHost.setState({toasts: []});
  await keyValueStorage.clear();
});
afterEach(() => jest.useRealTimers());

function openForm() {
  const queryClient = new QueryClient();
  const wrapper = ({children}: {children: ReactNode}) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const {result} = renderHook(() => useCreateStoreForm(), {wrapper});
  act(() => {
    result.current.setFieldValue('storeName', 'Tienda Sol ');
    result.current.setFieldValue('storeType', 'Panadería');
    result.current.setStoreTypeId(13);
  });

  return {
    result,
    submit: (presses = 1) =>
      act(async () => {
        for (let press = 0; press < presses; press += 1) result.current.handleSubmitForm();
        await jest.advanceTimersByTimeAsync(3000);
      }),
  };
}

async function expectStoreToOpen(id: string) {
  expect(await keyValueStorage.getItem('@SelectedStore')).toBe(id);
  expect(mockSession.setStore).toHaveBeenCalledWith(null);
  expect(mockSession.setStores).toHaveBeenCalledWith(null);
}

it('creates one store, however often it is asked to, and opens it', async () => {
  const {submit} = openForm();
  await submit(3);

  const store = {name: 'Tienda Sol', storeTypeId: 13, countryId: 1, originId: 1};
  expect(post.mock.calls).toEqual([['/stores/stores/create-store', store]]);
  expect(patch.mock.calls).toEqual([['/users/ana', {firstName: 'Ana'}]]);
  expect(mockSession.setUser).toHaveBeenCalledWith({...mockSession.user, first_name: 'Ana'});
  await expectStoreToOpen('sol');
});

it('opens the store though the name cannot be saved yet, and saves that by itself', async () => {
  patch.mockRejectedValueOnce(new Error('no')).mockRejectedValueOnce(new Error('no'));
  patch.mockRejectedValueOnce(new Error('no'));
  const {submit} = openForm();
  await submit();

  await expectStoreToOpen('sol');
  expect(mockSession.setUser).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(mockSession.setUser).toHaveBeenCalledTimes(1);
  expect(post).toHaveBeenCalledTimes(1);
});

it.each([
  {case: 'creates the store on the next try', stores: [{id: 'luna', userType: 4}], creations: 2, opened: 'sol'},
  {case: 'opens the one that was created after all', stores: [{id: 'first', userType: 1}], creations: 1, opened: 'first'},
])('keeps the form after a failure and $case', async ({stores, creations, opened}) => {
  post.mockRejectedValueOnce(new Error('no answer'));
  get.mockResolvedValue({data: stores});
  const {result, submit} = openForm();
  await submit();

  expect(useToastHost.getState().toasts).toMatchObject([{type: 'danger'}]);
  expect(mockSession.setStore).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({isSubmitting: false, values: {userName: 'Ana', storeType: 'Panadería'}});

  await submit();
  expect(post).toHaveBeenCalledTimes(creations);
  await expectStoreToOpen(opened);
});

it('only takes down the names in the guided set-up', async () => {
  mockIsGuided = true;
  const {submit} = openForm();
  await submit();

  const {onboardingStatus, data} = useOnboardingStore.getState();
  expect(onboardingStatus).toBe('macrocategory');
  expect(data.store_data).toMatchObject({store: {userName: 'Ana'}, countryId: 1});
  expect(mockNavigate).toHaveBeenCalledWith('ChoiceMacrocategory');
  expect(post).not.toHaveBeenCalled();
});
