import {act} from '@testing-library/react-native';
import {answerWith, openShop, renderHookInApp, sentTo} from '@/testing/renderInApp';
import {useGetRewardsPoints} from './useGetRewardsPoints';

const INTERVAL = 1000;

afterEach(() => jest.useRealTimers());

it('asks again and again until it is stopped, fails or leaves the screen', async () => {
  const shop = await openShop();
  const points = `GET /orchestrator/wallet-gamification/store/${shop.store.id}/points?transactionType=`;
  answerWith({[points]: [...Array(6).fill({data: {points: 5}}), {status: 400}, {data: {points: 5}}]});

  jest.useFakeTimers();
  const {result, unmount} = renderHookInApp(() => useGetRewardsPoints({storeId: 's2', interval: INTERVAL}), {shop});
  let sent = 0;
  const expectRequests = async (count: number) => {
    await act(() => jest.advanceTimersByTimeAsync(3.5 * INTERVAL));
    expect(sentTo(points)).toHaveLength((sent += count));
  };

  await act(() => result.current.query());
  expect(result.current.storeRewardPoints).toEqual({points: 5});
  await expectRequests(4);

  result.current.abortTask();
  await expectRequests(0);

  await act(() => result.current.query());
  await expectRequests(3);

  await act(() => result.current.query());
  unmount();
  await expectRequests(1);
});
