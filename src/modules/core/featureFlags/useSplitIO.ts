import {useSyncExternalStore} from 'react';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {isTreatmentOn} from './serializeTreatments';
import {useFlagSource} from './useFlagSource';

/**
 * Whether a flag is on: false until the flags are loaded, and nothing for a named variant.
 * What is switched by store takes the id of a store in place of the user's own.
 */
export function useSplitIO(treatmentName: string, userId?: string) {
  const {user} = useStartingSession();
  const {client, attributes} = useFlagSource(userId ?? user?.id ?? 'anonymous');
  const treatment = useSyncExternalStore(client.onReady, () => client.getTreatment(treatmentName, attributes));

  return {clientStateOn: isTreatmentOn(treatment), loading: false};
}
