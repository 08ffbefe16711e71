/*
 * Checks when `initEventTracking` stops the attribution service again: on iOS, unless the app is
 * in front and tracking is granted. Platform, app state and answer are replaced for each row.
 */
import {appState} from '@/platform/appState';
import {attribution} from '@/platform/attribution';
import {device} from '@/platform/device';
import type {Device} from '@/platform/device/types';
import {permissions} from '@/platform/permissions';
import type {PermissionAnswer} from '@/platform/permissions/types';
import {initEventTracking} from './initEventTracking';

const stop = jest.spyOn(attribution, 'stopAllTracking');

// The last row stops despite its "granted", since in the background the question is never asked.
it.each([
  {platform: 'android', activity: 'active', answer: 'denied', isStopped: false},
  {platform: 'ios', activity: 'active', answer: 'granted', isStopped: false},
  {platform: 'ios', activity: 'active', answer: 'denied', isStopped: true},
  {platform: 'ios', activity: 'background', answer: 'granted', isStopped: true},
] as const)('on $platform in $activity with the answer "$answer", stops: $isStopped', async (start) => {
  // `platformName` is a plain value, not a method, so it is replaced instead of spied on.
  jest.replaceProperty(device as {platformName: Device['platformName']}, 'platformName', start.platform);
  jest.spyOn(appState, 'current').mockReturnValue(start.activity);
  jest.spyOn(permissions, 'request').mockResolvedValue(start.answer as PermissionAnswer);
  stop.mockClear();

  await initEventTracking();
  expect(stop).toHaveBeenCalledTimes(start.isStopped ? 1 : 0);
});
