import satisfies from 'semver/functions/satisfies';
import validRange from 'semver/ranges/valid';
import {LogTypes} from '@/data/tree/logTypes';
import {MIN_APP_VERSION_BY_ENV} from '@/modules/core/config/constants';
import {Logger} from '@/modules/core/reporting/Logger';
import {device} from '@/platform/device';
import {remoteConfig} from '@/platform/remoteConfig';

/** Whether this version of the app lies outside the range that remote configuration admits. */
export async function isUpdateNeeded() {
  await remoteConfig.ready();
  const range = remoteConfig.getText(MIN_APP_VERSION_BY_ENV);

  // A slip of the pen in the range must not lock everybody out.
  if (validRange(range) === null) {
    Logger.instance.error(LogTypes.REMOTE_CONFIG_ERROR, {error: new Error(`Unreadable version range: ${range}`)});
    return false;
  }
  return !satisfies(device.appVersion, range);
}
