/*
 * Checks the polling of reward points on fake timers, with the API class and the session mocked.
 * Each part of the test starts the polling, ends it in another way and counts the requests that
 * still come.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useGetRewardsPoints} from './useGetRewardsPoints';

const mockGet = jest.fn();
jest.mock('@/modules/core/http/CommonsApiProvider', () => ({
  CommonsApiProvider: class {
    /**
     * The arrow reads `mockGet` only when a request is made, because `jest.mock` is hoisted above
     * the line that sets it.
     */
    get = (...request: unknown[]) => mockGet(...request);
  },
}));
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: () => ({store: {id: 's1'}})}));

const INTERVAL = 1000;
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks again and again until it is stopped, fails or leaves the screen', async () => {
  mockGet.mockResolvedValue({data: {points: 5}});
  const {result, unmount} = renderHook(() => useGetRewardsPoints({storeId: 's2', interval: INTERVAL}));
  const expectRequests = async (count: number) => {
    await pass(3 * INTERVAL);
    expect(mockGet).toHaveBeenCalledTimes(count);
    mockGet.mockClear();
  };

  await act(() => result.current.query());
  expect(result.current.storeRewardPoints).toEqual({points: 5});
  expect(mockGet).toHaveBeenCalledWith(
    'wallet-gamification/store/s1/points',
    expect.objectContaining({params: {transactionType: ''}}),
  );
  // One request at once and one after each of three intervals make 4.
  await expectRequests(4);

  result.current.abortTask();
  await expectRequests(0);

  await act(() => result.current.query());
  mockGet.mockRejectedValueOnce(new Error('offline'));
  // The first request succeeds, the second fails, and none follows.
  await expectRequests(2);

  await act(() => result.current.query());
  unmount();
  await expectRequests(1);
});
