import {Logger} from '@/modules/core/reporting/Logger';
import {device} from '@/platform/device';
import {remoteConfig} from '@/platform/remoteConfig';
import {isUpdateNeeded} from './isUpdateNeeded';

const logError = jest.spyOn(Logger.instance, 'error');

it.each([
  {version: '2.39.9', range: '>=2.40.0', isNeeded: true},
  {version: '2.40.0', range: '>=2.40.0', isNeeded: false},
  {version: '3.0.0', range: '^2.0.0 || ~3.1', isNeeded: true},
  {version: '3.0.0', range: '', isNeeded: false},
  {version: '3.0.0', range: '>=2,40,0', isNeeded: false, isLogged: true},
])('for $version and the range "$range" the answer is $isNeeded', async ({version, range, isNeeded, isLogged}) => {
  jest.replaceProperty(device, 'appVersion', version);
  jest.spyOn(remoteConfig, 'getText').mockReturnValue(range);
  logError.mockClear();

  expect(await isUpdateNeeded()).toBe(isNeeded);
  expect(logError).toHaveBeenCalledTimes(isLogged ? 1 : 0);
});
