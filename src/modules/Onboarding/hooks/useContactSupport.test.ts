/*
 * Checks the greeting that the support chat opens with, and that a lost connection gives a toast
 * instead of a chat. Session and country are mocked, while the translations and the toast store
 * are the real ones.
 */
import '@/modules/core/language/i18n';
import {act, renderHook} from '@testing-library/react-native';
import {useToastStore} from '@/modules/core/toast/useToast';
import {connectivity} from '@/platform/connectivity';
import {outsideApps} from '@/platform/outsideApps';
import {useContactSupport} from './useContactSupport';

/**
 * Jest hoists `jest.mock` above this line and lets its factory refer only to outer variables whose
 * names start with `mock`. The object is read when the hook runs, so each case just replaces
 * `user`.
 */
const mockSession: {user: object | null} = {user: null};
jest.mock('@/modules/core/session/SessionContext', () => ({useStartingSession: () => mockSession}));
jest.mock('@/modules/core/country/GlobalContext', () => ({
  useGlobalContext: () => ({country: {name: 'Colombia', support: '573000000000'}}),
}));

const openChat = jest.spyOn(outsideApps, 'openChat').mockResolvedValue();
const isConnected = jest.spyOn(connectivity, 'isConnected');

// Clears the recorded calls but keeps the resolved value given to `openChat` above.
beforeEach(() => jest.clearAllMocks());
afterEach(() => useToastStore.getState().hideToast());

it.each([
  {user: null, greeting: 'Hola, soy de Colombia y necesito ayuda con ...'},
  {user: {first_name: 'Ana', last_name: ''}, greeting: 'Hola Ana de Colombia y necesito ayuda con ...'},
  {user: {first_name: 'Ana', last_name: 'Ruiz'}, greeting: 'Hola Ana Ruiz de Colombia y necesito ayuda con ...'},
])('writes "$greeting"', ({user, greeting}) => {
  mockSession.user = user;
  isConnected.mockReturnValue(true);
  renderHook(() => useContactSupport()).result.current();

  expect(openChat).toHaveBeenCalledWith({phone: '573000000000', text: greeting});
});

it('says that there is no connection when that was lost after the screen opened', () => {
  isConnected.mockReturnValue(true);
  const {result} = renderHook(() => useContactSupport());
  // Changed after the render, so the test passes only if the connection is checked at the press.
  isConnected.mockReturnValue(false);
  act(() => result.current());

  expect(openChat).not.toHaveBeenCalled();
  expect(useToastStore.getState().toast).toMatchObject({isOpen: true, type: 'danger'});
});
