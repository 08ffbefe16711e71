import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {device} from '@/platform/device';
import {getSplitClient} from './getSplitClient';

/** The client of a traffic key, and what it is told about the user at each evaluation. */
export function useFlagSource(trafficKey?: string) {
  const {store} = useStartingSession();
  const {country} = useGlobalContext();
  const attributes = {
    country: country.id,
    userID: trafficKey,
    appVersion: device.appVersion,
    platform: device.platformName,
    storeType: store?.storeTypeId,
  };

  return {client: getSplitClient(trafficKey), attributes};
}
