import {useNavigation} from '@react-navigation/native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import type {TaskMetadata, TaskType} from '@/modules/Onboarding/types';
import {useFeatureOnboarding} from './useFeatureOnboarding';

interface CompletedTask {
  taskType: TaskType;
  metadata?: TaskMetadata;
  /** Leaves the screen on which the task was done. */
  onClose?: () => void;
}

/** Takes over from a screen on which a new owner has done a first task. */
export function useFeatureOnboardingTaskHandler() {
  const {navigate} = useNavigation();
  const {setAuxiliaryTooltip} = useFeatureOnboarding();

  async function handleTaskCompletion({taskType, metadata, onClose}: CompletedTask) {
    createAnalyticsEvent({eventName: EventNames.suggestedTaskCompleted, params: {task: taskType}});
    onClose?.();
    setAuxiliaryTooltip(taskType, true);
    if (taskType === 'create_sale') navigate('CreateSaleSuccessDrawer', metadata);
  }

  return {handleTaskCompletion};
}
