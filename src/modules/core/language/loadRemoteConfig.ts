import {LogTypes} from '@/data/tree/logTypes';
import {InfoLogger} from '@/modules/core/reporting/InfoLogger';
import {Logger} from '@/modules/core/reporting/Logger';
import {remoteConfig} from '@/platform/remoteConfig';

/** Values younger than this aren't fetched again. */
const CACHE_SECONDS = 900;

/** Fetches the remote configuration. When that fails the values of earlier runs go on, else the defaults. */
export async function loadRemoteConfig() {
  try {
    // The help texts among the defaults are long, and no first screen needs them.
    const {remoteConfigDefaults} = await import('./remoteConfigDefaults');
    remoteConfig.setDefaults(remoteConfigDefaults);
    await remoteConfig.fetch(CACHE_SECONDS);
    await remoteConfig.activate();
    InfoLogger({message: 'END REMOTE CONFIG', toast: true});
  } catch (error) {
    Logger.instance.error(LogTypes.LOGIN_PROCESS, {error});
  }
}
