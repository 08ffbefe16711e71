import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useLatestFirstTimes} from '@/modules/core/user/useLatestFirstTimes';
import {useHomeWalkthroughWasShown} from '@/modules/HomeV2/hooks/useHomeWalkthroughWasShown';
import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';

/** Asks people in Colombia to agree to notifications, once they know their way around. */
export function useModalManager() {
  const navigation = useNavigation();
  const {isNewOnboardingEnabled} = useNewOnboarding();
  const {homeWalkthroughWasShown} = useHomeWalkthroughWasShown();
  const {data: firstTimes} = useLatestFirstTimes();

  const isConsentMissing = firstTimes !== undefined && firstTimes.legalModalNotifications !== true;
  const isDue = isConsentMissing && homeWalkthroughWasShown && !isNewOnboardingEnabled;

  useEffect(() => {
    if (!isDue) return;
    // Right after a sign-in the tabs are drawn before their stack can be told to open something.
    const timer = setTimeout(() => navigation.navigate('legalNotification'));
    return () => clearTimeout(timer);
  }, [isDue, navigation]);
}
