import {useNavigation} from '@react-navigation/native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {HOME_WALKTHROUGH_SHOWED} from '@/modules/core/config/constants';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';
import {TaskType, type TaskMetadata} from '@/modules/Onboarding/types';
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
  const {user} = useSession();
  const {setFirstTimeUseRequest} = useFirstTimeUses();
  const {isFeatureOnboardingEnabled, isTaskCompleted, markTaskAsCompleted, setAuxiliaryTooltip} =
    useFeatureOnboarding();

  async function handleTaskCompletion({taskType, metadata, onClose}: CompletedTask) {
    if (!isFeatureOnboardingEnabled) {
      onClose?.();
      return;
    }

    const tasks = Object.values(TaskType);
    const isFinished = tasks.every((task) => task === taskType || isTaskCompleted(task));
    // After an expense nothing more is offered, and after a product only the sale that is still to come.
    const isNextOffered =
      taskType === 'create_sale' || (taskType === 'create_product' && !isTaskCompleted('create_sale'));

    markTaskAsCompleted(taskType);
    createAnalyticsEvent({
      eventName: EventNames.suggestedTaskCompleted,
      params: {task: taskType, drawer_displayed: isFinished || isNextOffered},
    });
    onClose?.();

    if (isFinished) {
      navigate('FeatureOnboardingCompletedDrawer', {taskType, metadata});
      await setFirstTimeUseRequest({userId: user.id, newFirstTimeUse: {[HOME_WALKTHROUGH_SHOWED]: true}});
      return;
    }
    tasks.forEach((task) => setAuxiliaryTooltip(task, task === taskType));
    if (!isNextOffered) return;
    if (taskType === 'create_sale') navigate('CreateSaleSuccessDrawer', metadata);
    else navigate('CreateProductSuccessDrawer');
  }

  return {handleTaskCompletion};
}
