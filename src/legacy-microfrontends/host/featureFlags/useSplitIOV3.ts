import {useSyncExternalStore} from 'react';
import {isTreatmentOn} from '@/modules/core/featureFlags/serializeTreatments';
import {useFlagSource} from '@/modules/core/featureFlags/useFlagSource';
import type {FlagQuestion} from '@/modules/core/featureFlags/useSplitIO2';
import {useStartingSession} from '@/modules/core/session/SessionContext';

function readConfiguration(text: string | null) {
  try {
    return JSON.parse(text ?? '{}');
  } catch {
    return null;
  }
}

/** Like `useSplitIO`, with the configuration that the flag carries; null when that can't be read. */
export function useSplitIOV3({treatmentName, userId}: FlagQuestion) {
  const {user} = useStartingSession();
  const {client, attributes} = useFlagSource(userId ?? user?.id);
  const evaluate = () => client.getTreatmentWithConfig(treatmentName, attributes);
  const treatment = useSyncExternalStore(client.onReady, () => evaluate().treatment);
  const configuration = useSyncExternalStore(client.onReady, () => evaluate().config);

  return {clientStateOn: isTreatmentOn(treatment), loading: false, config: readConfiguration(configuration)};
}
