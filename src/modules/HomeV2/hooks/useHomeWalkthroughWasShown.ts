import {HOME_WALKTHROUGH_SHOWED} from '@/modules/core/config/constants';
import {useSession} from '@/modules/core/session/SessionContext';

/** Whether the user has been shown around the home screen; false until the seen hints are known. */
export function useHomeWalkthroughWasShown() {
  const {firstTimes} = useSession();
  return {homeWalkthroughWasShown: Boolean(firstTimes[HOME_WALKTHROUGH_SHOWED])};
}
