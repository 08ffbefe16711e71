import {act, waitFor} from '@testing-library/react-native';
import {openShop, renderHookInApp} from '@/testing/renderInApp';
import {createServiceHook} from './createServiceHook';

interface Answer {
  data?: unknown;
}

/** A service whose answers the test gives by hand, in any order. */
function createSlowService() {
  const calls: {answer: (value: Answer) => void; fail: (error: Error) => void}[] = [];
  const service = () => new Promise<Answer>((answer, fail) => calls.push({answer, fail}));
  return {calls, service};
}

it('keeps only what the newest load brings', async () => {
  const {calls, service} = createSlowService();
  const useAnswer = createServiceHook(service);
  const {result} = renderHookInApp(() => useAnswer({onMount: false}), {shop: await openShop()});
  expect(result.current).toMatchObject({idle: true, loading: true, loadingNonIdle: false, data: null, error: null});

  let first: unknown;
  let second: unknown;
  act(() => {
    first = result.current.query();
    second = result.current.query();
  });
  await act(async () => {
    calls[1]?.answer({data: {total: 2}});
    await second;
    calls[0]?.answer({data: {total: 1}});
  });
  await expect(first).resolves.toBeUndefined();
  await expect(second).resolves.toEqual({data: {total: 2}});
  expect(result.current).toMatchObject({loading: false, data: {total: 2}});
});

it('keeps the last answer while it loads again, and forgets it after a failure', async () => {
  const {calls, service} = createSlowService();
  const useAnswer = createServiceHook(service);
  const {result} = renderHookInApp(() => useAnswer({throwOnErrors: true}), {shop: await openShop()});
  await waitFor(() => expect(calls).toHaveLength(1));
  await act(async () => calls[0]?.answer({data: 0}));
  // An empty `data` isn't taken for the answer.
  expect(result.current.data).toEqual({data: 0});

  let again = Promise.resolve<unknown>(undefined);
  await act(async () => {
    again = result.current.query();
    again.catch(() => {});
  });
  expect(result.current).toMatchObject({loading: true, data: null, persistedData: {data: 0}});

  await act(async () => calls[1]?.fail(new Error('503')));
  await expect(again).rejects.toThrow('503');
  expect(result.current).toMatchObject({loading: false, data: null, persistedData: undefined});
  expect(result.current.error).toEqual(new Error('503'));
});
