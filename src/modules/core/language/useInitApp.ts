import {useEffect, useState} from 'react';
import {initEventTracking} from '@/modules/core/attribution/initEventTracking';
import {getSplitClient} from '@/modules/core/featureFlags/getSplitClient';
import {attestation} from '@/platform/attestation';
import {identity} from '@/platform/identity';
import {loadRemoteConfig} from './loadRemoteConfig';

/** Starts what the whole app relies on, and tells when each task has ended, well or not. */
export function useInitApp() {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const tasks = [loadRemoteConfig(), initEventTracking()];
    // Who is signed in has flags of his own, and proves nothing until he asks for a code.
    if (!identity.currentAccount()) tasks.push(getSplitClient().ready(), attestation.start());
    Promise.allSettled(tasks).then(() => setIsReady(true));
  }, []);

  return {isReady};
}
