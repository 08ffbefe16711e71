import {useRoute} from '@react-navigation/native';
import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';

/** The same in every country. */
const STEP_OF_ROUTE: Partial<Record<string, number>> = {CreateStore: 9};

/** How many steps lead from the phone number to the first store, and which of them ends on the open page. */
export function useOnboardingSteps() {
  const {name} = useRoute();
  const {isNewOnboardingEnabled} = useNewOnboarding();
  return isNewOnboardingEnabled ? {maxSteps: 9, currentStep: STEP_OF_ROUTE[name]} : {maxSteps: 3};
}
