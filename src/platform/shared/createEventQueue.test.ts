import {createEventQueue} from './createEventQueue';

jest.mock('../buildConfiguration', () => ({buildConfiguration: {COLLECTOR_URL: 'http://shop.test/collector'}}));

const sent = () => jest.mocked(fetch).mock.calls.map(([, options]) => JSON.parse(String(options?.body)).name);
const answer = (status: number) => ({status}) as Response;

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(async () => answer(204));
});
afterEach(() => jest.useRealTimers());

it('keeps events in order through a failing service and sends each once it is back', async () => {
  jest.mocked(fetch).mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(answer(503));
  const queue = createEventQueue('engagement');
  ['opened', 'sold'].forEach((name) => queue.add({name}));

  await jest.advanceTimersByTimeAsync(60_000);

  expect(sent()).toEqual(['opened', 'opened', 'opened', 'sold']);
});

it('goes on after an event that the service refuses', async () => {
  jest.mocked(fetch).mockResolvedValueOnce(answer(400));
  const queue = createEventQueue('engagement');
  ['odd', 'sold'].forEach((name) => queue.add({name}));

  await jest.advanceTimersByTimeAsync(60_000);

  expect(sent()).toEqual(['odd', 'sold']);
});

it('drops the oldest when too many wait', async () => {
  const queue = createEventQueue('engagement');
  Array.from({length: 502}, (_, index) => queue.add({name: `event ${index}`}));

  await jest.advanceTimersByTimeAsync(60_000);

  expect(sent()).toHaveLength(500);
  expect(sent()[0]).toBe('event 2');
});
