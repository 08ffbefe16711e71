import {focusManager, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {setupCookiesForWebview} from './setupCookiesForWebview';
import {usePageSignIn} from './usePageSignIn';

let mockFocusScreen: () => void;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (handleFocus: () => void) => (mockFocusScreen = handleFocus),
}));
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: () => ({user: {id: 'u1'}})}));
jest.mock('./setupCookiesForWebview', () => ({setupCookiesForWebview: jest.fn(async () => {})}));

jest.useFakeTimers();
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

it('signs the user in again while the page stays open', async () => {
  const {result} = renderHook(() => usePageSignIn('https://app.tallimo.example'), {
    wrapper: ({children}) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  expect(result.current).toBe(false);
  await wait(0);
  expect(result.current).toBe(true);
  expect(setupCookiesForWebview).toHaveBeenCalledTimes(1);

  mockFocusScreen();
  await wait(0);
  expect(setupCookiesForWebview).toHaveBeenCalledTimes(2);

  focusManager.setFocused(false);
  focusManager.setFocused(true);
  await wait(0);
  expect(setupCookiesForWebview).toHaveBeenCalledTimes(3);

  await wait(5 * 60 * 1000);
  expect(setupCookiesForWebview).toHaveBeenCalledTimes(4);
  expect(result.current).toBe(true);
});
