import {useNavigation} from '@react-navigation/native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import type {TaskType} from '@/modules/Onboarding/types';

/** Where the owner goes after the last of the first tasks. A hint there shows how to do it again. */
export function useFeatureOnboardingCompletedDrawer(taskType: TaskType) {
  const {navigate} = useNavigation();
  const {isAdvancedProductCreation, setAuxiliaryTooltip} = useFeatureOnboarding();

  return {
    handleGoToInventory() {
      createAnalyticsEvent({eventName: EventNames.suggestedTaskFinalFlowContinue});
      setAuxiliaryTooltip(taskType, true);
      navigate('Inventory');
    },

    handleDoItLater() {
      setAuxiliaryTooltip(taskType, true);
      if (taskType !== 'create_product') navigate('Balance');
      else navigate(isAdvancedProductCreation ? 'Inventory' : 'Home');
    },
  };
}
