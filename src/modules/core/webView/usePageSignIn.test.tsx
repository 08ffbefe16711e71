import {focusManager} from '@tanstack/react-query';
import {act} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {webCookies} from '@/platform/webCookies';
import {openShop, renderHookInApp, type Shop} from '@/testing/renderInApp';
import {usePageSignIn} from './usePageSignIn';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('signs the user in again while the page stays open', async () => {
  const signIn = jest.spyOn(webCookies, 'set');
  const expectSignIns = async (count: number, milliseconds = 0) => {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    expect(signIn).toHaveBeenCalledTimes(count);
  };

  const {result} = renderHookInApp(() => usePageSignIn('https://app.tallimo.example'), {shop});
  expect(result.current).toBe(false);
  await expectSignIns(1);
  expect(result.current).toBe(true);

  act(() => navigationRef.navigate('DetailBanner', {title: 'Café'}));
  await expectSignIns(1);
  act(() => navigationRef.goBack());
  await expectSignIns(2);

  focusManager.setFocused(false);
  focusManager.setFocused(true);
  await expectSignIns(3);

  await expectSignIns(4, 5 * 60 * 1000);
  expect(result.current).toBe(true);
});
