import {useNavigation} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';
import {useHomeWalkthroughWasShown} from '@/modules/HomeV2/hooks/useHomeWalkthroughWasShown';
import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';

/** Asks people in Colombia to agree to notifications, once they know their way around. */
export function useModalManager() {
  const navigation = useNavigation();
  const {user} = useSession();
  const {fetchFirstTimeUses} = useFirstTimeUses();
  const {isNewOnboardingEnabled} = useNewOnboarding();
  const {homeWalkthroughWasShown} = useHomeWalkthroughWasShown();

  const {data: firstTimes} = useQuery({
    queryKey: ['user-first-times', user.id],
    queryFn: async () => {
      const answer = await fetchFirstTimeUses({userId: user.id, forceFetch: true});
      if (!answer) throw new Error('The seen hints could not be fetched');
      return answer;
    },
    enabled: user.country_id === COUNTRIES.COLOMBIA,
    // An answer of the last run may ask somebody who has agreed since.
    meta: {persist: false},
  });

  const isConsentMissing = firstTimes !== undefined && firstTimes.legalModalNotifications !== true;
  const isDue = isConsentMissing && homeWalkthroughWasShown && !isNewOnboardingEnabled;

  useEffect(() => {
    if (isDue) navigation.navigate('legalNotification');
  }, [isDue, navigation]);
}
