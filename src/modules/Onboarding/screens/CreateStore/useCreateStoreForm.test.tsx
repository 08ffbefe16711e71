/*
 * Tests the form's hook alone, with session, navigation and keys mocked and the HTTP methods spied
 * on. Each test opens a filled form, submits it under fake timers and then looks at the requests,
 * the device's storage and the session's setters. The shared beforeEach makes requests succeed, so
 * a test states just the failures it needs.
 */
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

/**
 * Read at each render through the mock, so a test must set it before it opens the form.
 */
let mockIsGuided = false;
jest.mock('@/modules/Onboarding/hooks/useNewOnboarding', () => ({
  useNewOnboarding: () => ({isNewOnboardingEnabled: mockIsGuided}),
}));

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({navigate: mockNavigate}),
}));

/**
 * Counts the keys to make them predictable: in the plain case the creation gets 'key 1' and the
 * rename 'key 2'.
 */
let mockKeys = 0;
jest.mock('@/platform/random', () => ({random: {uuid: () => `key ${++mockKeys}`}}));

// Delivers React Query's notifications as microtasks, so they don't wait for the fake clock. The
// function is taken at load, before beforeEach fakes the timers.
notifyManager.setScheduler(queueMicrotask);

let post: jest.SpyInstance;
let patch: jest.SpyInstance;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  mockIsGuided = false;
  mockKeys = 0;
  post = jest.spyOn(ApiProvider.prototype, 'post').mockResolvedValue({data: {store: {id: 'sol'}}} as never);
  patch = jest.spyOn(ApiProvider.prototype, 'patch').mockResolvedValue({} as never);
  useToastHost.setState({toasts: []});
  // Otherwise a store id kept by one test could satisfy the next one's check.
  await keyValueStorage.clear();
});
afterEach(() => jest.useRealTimers());

function openForm() {
  // A new client for each form, so no mutation carries over between tests.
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
        // The presses share one act and the same handler, with no render in between. A button
        // disabled after rendering could not stop the repeats, so the hook itself has to.
        for (let press = 0; press < presses; press += 1) result.current.handleSubmitForm();
        // As long as the new store waits for the owner's name at most, so it opens within this
        // time even if the name is not saved.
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

  // The name has lost the space typed at its end, and the country comes from the session's user.
  const store = {name: 'Tienda Sol', storeTypeId: 13, countryId: 1, originId: 1};
  expect(post.mock.calls).toEqual([['/stores/stores/create-store', store, {key: 'key 1'}]]);
  expect(patch.mock.calls).toEqual([['/users/ana', {firstName: 'Ana'}, {key: 'key 2'}]]);
  expect(mockSession.setUser).toHaveBeenCalledWith({...mockSession.user, first_name: 'Ana'});
  await expectStoreToOpen('sol');
});

it('opens the store though the name cannot be saved yet, and saves that by itself', async () => {
  // Three failures are queued ahead of the success set in beforeEach, so a fourth try saves the
  // name.
  patch.mockRejectedValueOnce(new Error('no')).mockRejectedValueOnce(new Error('no'));
  patch.mockRejectedValueOnce(new Error('no'));
  const {submit} = openForm();
  await submit();

  await expectStoreToOpen('sol');
  expect(mockSession.setUser).not.toHaveBeenCalled();

  // With the 3000 ms inside submit, seven seconds have passed, enough for the name to be tried
  // again.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(mockSession.setUser).toHaveBeenCalledTimes(1);
  // Trying the name again must not send the creation again.
  expect(post).toHaveBeenCalledTimes(1);
});

it('keeps the form after a failure, and ends on the next try what it has begun', async () => {
  post.mockRejectedValueOnce(new Error('no answer'));
  const {result, submit} = openForm();
  await submit();

  expect(useToastHost.getState().toasts).toMatchObject([{type: 'danger'}]);
  expect(mockSession.setStore).not.toHaveBeenCalled();
  // The user's entries stay and the form is no longer submitting, so they can press again without
  // typing anything.
  expect(result.current).toMatchObject({isSubmitting: false, values: {userName: 'Ana', storeType: 'Panadería'}});

  await submit();
  expect(useToastHost.getState().toasts).toEqual([]);
  const [first, second] = post.mock.calls;
  // Compares path, body and key. The same key on both tries marks them as one creation, although
  // the first got no answer.
  expect(second).toEqual(first);
  await expectStoreToOpen('sol');
});

it('only takes down the names in the guided set-up', async () => {
  mockIsGuided = true;
  const {submit} = openForm();
  await submit();

  const {onboardingStatus, data} = useOnboardingStore.getState();
  // The status already names the next step, the one navigated to.
  expect(onboardingStatus).toBe('macrocategory');
  expect(data.store_data).toMatchObject({store: {userName: 'Ana'}, countryId: 1});
  expect(mockNavigate).toHaveBeenCalledWith('ChoiceMacrocategory');
  expect(post).not.toHaveBeenCalled();
});
