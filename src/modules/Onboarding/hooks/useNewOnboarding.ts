import {useEffect} from 'react';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {EventNames} from '@/modules/core/tables/eventNames';
import {productAnalytics} from '@/platform/productAnalytics';

/** Whether new users are guided to their first store step by step instead of by one form. */
export function useNewOnboarding() {
  const {clientStateOn: isNewOnboardingEnabled} = useSplitIO('new_onboarding');

  useEffect(() => {
    if (!isNewOnboardingEnabled) return;
    productAnalytics.identify({set: {[EventNames.appOnboardingNewOnboardingEnabled]: true}});
  }, [isNewOnboardingEnabled]);

  return {isNewOnboardingEnabled};
}
