import {HOME_WALKTHROUGH_SHOWED} from '@/modules/core/config/constants';
import {useSession} from '@/modules/core/session/SessionContext';

/** Whether the user has been shown around the home screen; false until the seen hints are known. */
export function useHomeWalkthroughWasShown() {
  const {firstTimes, setFirstTimes} = useSession();

  return {
    homeWalkthroughWasShown: Boolean(firstTimes[HOME_WALKTHROUGH_SHOWED]),
    /** Holds for this run; `useFirstTimeUses` keeps it for later ones. */
    setHomeWalkthroughWasShown: (wasShown: boolean) => setFirstTimes({[HOME_WALKTHROUGH_SHOWED]: wasShown}),
  };
}
