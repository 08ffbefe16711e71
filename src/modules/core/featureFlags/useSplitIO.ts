import {useEffect, useSyncExternalStore} from 'react';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {lastFlags} from './lastFlags';
import {isTreatmentOn} from './serializeTreatments';
import {useFlagSource} from './useFlagSource';

const UNKNOWN = 'control';

/**
 * Whether a flag is on: as it was last known until the flags are loaded, and nothing for a named variant.
 * What is switched by store takes the id of a store in place of the user's own.
 */
export function useSplitIO(treatmentName: string, userId?: string) {
  const {user} = useStartingSession();
  const trafficKey = userId ?? user?.id ?? 'anonymous';
  const {client, attributes} = useFlagSource(trafficKey);
  const treatment = useSyncExternalStore(client.onReady, () => client.getTreatment(treatmentName, attributes));
  const isKnown = treatment !== UNKNOWN;
  const isOn = isTreatmentOn(treatment);

  useEffect(() => {
    if (isKnown && lastFlags.read(trafficKey)[treatmentName] !== isOn) {
      lastFlags.keep(trafficKey, {[treatmentName]: isOn});
    }
  }, [isKnown, isOn, trafficKey, treatmentName]);

  return {clientStateOn: isKnown ? isOn : (lastFlags.read(trafficKey)[treatmentName] ?? false), loading: false};
}
