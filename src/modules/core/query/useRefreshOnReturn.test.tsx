import {useQuery} from '@tanstack/react-query';
import {act, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {appState} from '@/platform/appState';
import type {AppActivity} from '@/platform/appState/types';
import {openShop, renderHookInApp, settle} from '@/testing/renderInApp';
import {useRefreshOnReturn} from './useRefreshOnReturn';

const readSales = jest.fn(async () => 'sales');
const listeners = jest.spyOn(appState, 'addListener');
const tell = (activity: AppActivity) => act(() => listeners.mock.calls.forEach(([listener]) => listener(activity)));

function leaveFor(seconds: number) {
  const leftAt = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(leftAt);
  tell('inactive');
  tell('background');
  clock.mockReturnValue(leftAt + seconds * 1000);
  tell('active');
  clock.mockRestore();
}

it('asks again for what other phones may have changed while this one was put away', async () => {
  renderHookInApp(
    () => {
      useRefreshOnReturn(['get-incomes']);
      useQuery({queryKey: ['get-incomes'], queryFn: readSales});
    },
    {shop: await openShop()},
  );
  await settle();
  readSales.mockClear();

  leaveFor(29);
  await settle();
  expect(readSales).not.toHaveBeenCalled();
  leaveFor(30);
  await waitFor(() => expect(readSales).toHaveBeenCalledTimes(1));

  act(() => navigationRef.navigate('CreateSale', {}));
  leaveFor(30);
  await settle();
  expect(readSales).toHaveBeenCalledTimes(1);
  act(() => navigationRef.goBack());
  await waitFor(() => expect(readSales).toHaveBeenCalledTimes(2));

  act(() => navigationRef.navigate('CreateSale', {}));
  act(() => navigationRef.goBack());
  await settle();
  expect(readSales).toHaveBeenCalledTimes(2);
});
