/*
 * Checks which push token `trackingInit` hands over on each platform, and which currency a revenue
 * is counted in, by spying on the client passed in.
 */
import {attribution} from '@/platform/attribution';
import {Platform, TrackingModule} from './TrackingModule';

const keys = {sdk: attribution, apiKey: 'key', secretKey: 'secret'};

it.each([
  {platform: Platform.ANDROID, handed: ['fcm']},
  {platform: Platform.IOS, handed: ['apns']},
  {platform: Platform.WEB, handed: []},
])('hands the token of $platform over', ({platform, handed}) => {
  // The spy sits on one shared client, so the calls of the row before are cleared first.
  const setUninstallToken = jest.spyOn(attribution, 'setUninstallToken').mockClear();
  TrackingModule.trackingInit({platform, singular: {...keys, fcmToken: 'fcm', apnsToken: 'apns'}});
  expect(setUninstallToken.mock.calls.flat()).toEqual(handed);
});

it('counts a revenue in the currency that was set, unless it names one', () => {
  const logRevenue = jest.spyOn(attribution, 'logRevenue');
  TrackingModule.trackingInit({platform: Platform.IOS, singular: keys});
  const {Singular} = TrackingModule.Tracking!;
  Singular.setCurrency('COP');
  Singular.revenue({value: 5});
  Singular.revenue({event: 'sale', value: 5, currency: 'BRL'});
  // `toEqual` skips undefined properties, so the missing name and purchase needn't be listed.
  expect(logRevenue.mock.calls).toEqual([[{currency: 'COP', amount: 5}], [{name: 'sale', currency: 'BRL', amount: 5}]]);
});
