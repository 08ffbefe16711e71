import {useEffect, useEffectEvent, useState} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {getNpsFlag, getNpsStatus, npsFlagOn, setNpsId} from './npsRepository';

/** Asks once whether there is a survey for the user; one that was never shown is still waiting. */
export function useGetNpsStatus() {
  const {store, user} = useSession();
  const [showNps, setShowNps] = useState(false);

  const look = useEffectEvent(async () => {
    const {npsId} = await getNpsStatus(store.id, user.id);
    if (npsId) {
      await setNpsId(npsId);
      await npsFlagOn();
    }
    return (await getNpsFlag()) === 'on';
  });
  useEffect(() => {
    // Without an answer nobody is asked this time.
    look().then(setShowNps, () => {});
  }, []);

  return {showNps, setShowNps};
}
