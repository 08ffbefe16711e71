import {useEffect, useState} from 'react';
import {initEventTracking} from '@/modules/core/attribution/initEventTracking';
import {getSplitClient} from '@/modules/core/featureFlags/getSplitClient';
import {attestation} from '@/platform/attestation';
import {loadRemoteConfig} from './loadRemoteConfig';

/** Starts what the whole app relies on, and tells when each task has ended, well or not. */
export function useInitApp() {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const tasks = [loadRemoteConfig(), getSplitClient().ready(), initEventTracking(), attestation.start()];
    Promise.allSettled(tasks).then(() => setIsReady(true));
  }, []);

  return {isReady};
}
