/*
 * Requires five conditions at once, drawn from the session, the feature flags, the walkthrough
 * record and the stored user data. It only reads them, so the stored progress stays when the
 * answer turns false.
 */
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {useHomeWalkthroughWasShown} from '@/modules/HomeV2/hooks/useHomeWalkthroughWasShown';
import {useFeatureOnboardingStore} from './useFeatureOnboardingStore';
import {useNewOnboarding} from './useNewOnboarding';

/** Whether the user is given the first tasks: a new owner who hasn't done them all yet. */
export function useIsFeatureOnboardingEnabled() {
  const {user, userType} = useSession();
  const {isNewOnboardingEnabled} = useNewOnboarding();
  // Compared with `true` below, so a flag without a value counts as off.
  const {clientStateOn: areTasksOffered} = useSplitIO('app_features_onboarding');
  const {homeWalkthroughWasShown} = useHomeWalkthroughWasShown();
  // Selects just the boolean, so changes to tasks or hints don't cause a render through this
  // subscription.
  const isNewcomer = useFeatureOnboardingStore(({getUserData}) => getUserData(user?.id).isNewOnboardingUser);

  return {
    isFeatureOnboardingEnabled:
      isNewOnboardingEnabled &&
      areTasksOffered === true &&
      isNewcomer &&
      userType === ROLE.OWNER &&
      !homeWalkthroughWasShown,
  };
}
