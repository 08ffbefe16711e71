import {useSyncExternalStore} from 'react';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {isTreatmentOn} from './serializeTreatments';
import {useFlagSource} from './useFlagSource';

export interface FlagQuestion {
  treatmentName: string;
  /** The user's own id unless given; the id of a store for what is switched by store. */
  userId?: string;
}

/** Whether a flag is on: false until the flags are loaded, and nothing for a named variant. */
export function useSplitIO2({treatmentName, userId}: FlagQuestion) {
  const {user} = useStartingSession();
  const {client, attributes} = useFlagSource(userId ?? user?.id ?? 'anonymous');
  const treatment = useSyncExternalStore(client.onReady, () => client.getTreatment(treatmentName, attributes));

  return {clientStateOn: isTreatmentOn(treatment), loading: false};
}
