/*
 * Follows a campaign link from its address through storage to the request for the back end. Only
 * the request is mocked; links are really stored, so the tests also cover what remains pending
 * after a success, a failure or a skipped user. The last test checks how long a stored text lives.
 */
import {DeviceEventEmitter} from 'react-native';
import {webApi} from '@/modules/core/http/apiClients';
import {crashReporter} from '@/platform/crashReporter';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {LocalAsyncStorage} from '../storage/LocalAsyncStorage';
import {handleAttributionDeepLink} from './handleAttributionDeepLink';
import {localAttributionRepository} from './localAttributionRepository';
import {processAttribution} from './processAttribution';
import {ATTRIBUTION_EVENTS} from './types';

const post = jest.spyOn(webApi, 'post');

const link = (id: string) => `https://link.test/home/attributions/${id}`;
const sentIds = () => post.mock.calls.map(([, body]) => (body as {id: string}).id);
const getPending = () => localAttributionRepository.getPendingAttributionData();

beforeEach(async () => {
  // Pending links and the list of processed users both live in storage, so without this a user
  // credited in one test would be skipped in the next.
  await keyValueStorage.clear();
  post.mockReset().mockResolvedValue({} as never);
});

// An id ends at the next slash or question mark, which is why `#top` stays in it. Without an id
// the result is null even if a campaign is named, and so it is for a broken escape such as
// `%E0%A4%A`.
it.each([
  {url: link('ab%20c?x=1&campaignId=summer'), data: {attributionId: 'ab c', campaignId: 'summer', type: 'campaign'}},
  {url: 'tallimo://home/attributions/abc/more', data: {attributionId: 'abc', type: 'attribution'}},
  {url: link('abc#top'), data: {attributionId: 'abc#top', type: 'attribution'}},
  {url: link('?campaignId=summer'), data: null},
  {url: 'https://link.test/balance?campaignId=summer', data: null},
  {url: link('%E0%A4%A'), data: null},
])('reads $url as $data', ({url, data}) => {
  expect(handleAttributionDeepLink.extractAttributionDataFromUrl(url)).toEqual(data);
});

it('keeps a link until somebody is signed in, and credits each user once', async () => {
  const onComplete = jest.fn();
  DeviceEventEmitter.addListener(ATTRIBUTION_EVENTS.PROCESSING_COMPLETE, onComplete);

  await handleAttributionDeepLink.execute(link('a1?campaignId=summer'));
  // The runs queue up: the second one finds u1 already marked and sends nothing.
  await Promise.all([processAttribution.execute('u1'), processAttribution.execute('u1')]);

  expect(post.mock.calls).toEqual([['/subscriptions/attribution', {userId: 'u1', id: 'a1', campaignId: 'summer'}]]);
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(await getPending()).toBeNull();

  await handleAttributionDeepLink.execute(link('a2'));
  await processAttribution.execute('u1');
  // For u1, who is already credited, a2 is not sent but stays pending, so u2 can still be credited
  // with it.
  expect(sentIds()).toEqual(['a1']);
  await processAttribution.execute('u2');
  expect(sentIds()).toEqual(['a1', 'a2']);
});

it('drops a link that could not be sent, but not the one opened meanwhile', async () => {
  const report = jest.spyOn(crashReporter, 'captureException');
  // Opens a2 while a1 is being sent, then fails that request.
  post.mockImplementationOnce(async () => {
    await handleAttributionDeepLink.execute(link('a2'));
    throw new Error('offline');
  });

  await handleAttributionDeepLink.execute(link('a1'));
  await processAttribution.execute('u1');
  expect(report).toHaveBeenCalledTimes(1);
  // After the failure only a link equal to the one sent is cleared, and a2 differs from a1.
  expect(await getPending()).toMatchObject({attributionId: 'a2'});
  expect(await localAttributionRepository.hasPendingAttributionData()).toBe(true);

  await processAttribution.execute('u1');
  expect(sentIds()).toEqual(['a1', 'a2']);
  expect(await getPending()).toBeNull();
});

it('gives a stored text up to its last millisecond', async () => {
  // The clock is faked, but the queues stay real so that awaited storage calls can still settle.
  jest.useFakeTimers({now: 1000, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  await LocalAsyncStorage.setItem('attribution-data-storage', 'name', 500);
  jest.setSystemTime(1500);
  expect(await LocalAsyncStorage.getItem('attribution-data-storage')).toBe('name');
  // Stored at 1000 for 500 ms, the text is still there at 1500 and gone at 1501.
  jest.setSystemTime(1501);
  expect(await LocalAsyncStorage.getItem('attribution-data-storage')).toBeNull();
  jest.useRealTimers();
});
