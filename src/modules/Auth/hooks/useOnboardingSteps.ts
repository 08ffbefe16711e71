import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';

/** How many steps lead from the phone number to the first store. */
export function useOnboardingSteps() {
  const {isNewOnboardingEnabled} = useNewOnboarding();
  return {maxSteps: isNewOnboardingEnabled ? 9 : 3};
}
