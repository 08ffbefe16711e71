import {Config, getENV} from '@/modules/core/config/env';
import {appAnalytics} from '@/platform/appAnalytics';
import {attribution} from '@/platform/attribution';
import {crashLog} from '@/platform/crashLog';
import {engagement} from '@/platform/engagement';
import {productAnalytics} from '@/platform/productAnalytics';
import {createAnalyticsEvent} from './createAnalyticsEvent';
import {EventBuilder} from './EventBuilder';
import {NewGlobalEvent} from './NewGlobalEvent';

const trackers = {appAnalytics, attribution, productAnalytics, engagement};
const sent: string[] = [];

beforeEach(() => {
  sent.length = 0;
  Config.init({env: {...getENV(), SINGULAR_KEY: 's', API_KEY_AMPLITUDE: 'a'}});
  for (const [name, tracker] of Object.entries(trackers)) {
    jest.spyOn(tracker, 'logEvent').mockImplementation((...[event, parameters]) => {
      sent.push(`${name}: ${event} ${JSON.stringify(parameters)}`);
    });
  }
});

it.each([
  {keys: {SINGULAR_KEY: 's', API_KEY_AMPLITUDE: 'a'}, reached: ['attribution', 'productAnalytics', 'engagement']},
  {keys: {SINGULAR_KEY: '', API_KEY_AMPLITUDE: ''}, reached: ['engagement']},
])('sends an event to the trackers that have a key: $reached', ({keys, reached}) => {
  Config.init({env: {...getENV(), ...keys}});
  createAnalyticsEvent({eventName: 'app_opened'});

  expect(sent).toEqual(reached.map((name) => `${name}: app_opened {}`));
});

it('starts the list of a tracker afresh when it is named again', () => {
  new EventBuilder()
    .name('first')
    .operator('BrazeEvents')
    .addOperator()
    .name('second')
    .params({paid: true})
    .operator('BrazeEvents')
    .addOperator()
    .build();

  expect(sent).toEqual(['engagement: second {"paid":true}']);
});

it('records a failing tracker and spares the caller', () => {
  const record = jest.spyOn(crashLog, 'recordError').mockImplementation();
  const failure = new Error('no tracker');
  jest.mocked(appAnalytics.logEvent).mockImplementation(() => {
    throw failure;
  });

  NewGlobalEvent({AnalyticsEvents: [{eventName: 'sale'}], BrazeEvents: [{eventName: 'sale'}]});
  expect(record).toHaveBeenCalledWith(failure);
  expect(sent).toEqual([]);
});
