import {useReducer, useState} from 'react';
import {SplitIOSingleton} from '@/modules/core/featureFlags/SplitIOSingleton';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {getUUID} from '@/modules/core/utils/getUUID';
import type {FlagClient} from '@/platform/featureFlags/types';
import {createFeatureFlagger} from './createFeatureFlagger';

function readTreatment(treatment: string) {
  if (treatment === 'control') return undefined;
  return treatment === 'on' || (treatment === 'off' ? false : treatment);
}

function useSplitEvaluator() {
  // Answers change without a change of state or props: they have to be asked for at each drawing.
  'use no memo';
  const {user} = useStartingSession();
  const [factory] = useState(() => SplitIOSingleton.getInstance().initFactory(user?.id ?? getUUID()));
  const [clients] = useState(() => new Map<string | undefined, FlagClient>());
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  return (name: string, {trafficTypeId}: {trafficTypeId?: string} = {}) => {
    const key = trafficTypeId ?? user?.id;
    let client = clients.get(key);
    if (!client) {
      client = factory.client(key);
      client.onReady(redraw);
      clients.set(key, client);
    }
    return readTreatment(client.getTreatment(name));
  };
}

/** Flags asked for without the app's attributes. */
export const {
  useFeature: useSplitFeature,
  useSomeFeature: useSomeSplitFeature,
  useEveryFeature: useEverySplitFeature,
  SomeFeature: SomeSplitFeature,
  EveryFeature: EverySplitFeature,
  withFeaturesContext: withSplitContext,
} = createFeatureFlagger(useSplitEvaluator);
