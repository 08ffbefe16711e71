/*
 * Handles a finished task in a fixed order: work out what comes next, mark the task, report it,
 * close the screen, and open a drawer if there is one. After the last task the final drawer opens
 * and the walkthrough is recorded as shown, which ends the offer of tasks. If tasks aren't
 * offered, only `onClose` runs, so a screen can call the handler without checking first.
 */
import {CommonActions, useNavigation} from '@react-navigation/native';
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

interface TaskCompletionConfig {
  /** What congratulates on the task and offers the next one. */
  successDrawerRoute?: 'CreateProductSuccessDrawer' | 'CreateSaleSuccessDrawer';
  /** The task that is offered there; once it is done, nothing more is. */
  prerequisiteTask?: TaskType;
}

const TASK_COMPLETION_CONFIG: Record<TaskType, TaskCompletionConfig> = {
  create_product: {successDrawerRoute: 'CreateProductSuccessDrawer', prerequisiteTask: 'create_sale'},
  create_sale: {successDrawerRoute: 'CreateSaleSuccessDrawer'},
  create_expense: {prerequisiteTask: 'create_sale'},
};

/** Takes over from a screen on which a new owner has done a first task. */
export function useFeatureOnboardingTaskHandler() {
  const {navigate, dispatch} = useNavigation();
  const {user} = useSession();
  const {setFirstTimeUseRequest} = useFirstTimeUses();
  const {isFeatureOnboardingEnabled, isTaskCompleted, markTaskAsCompleted, setAuxiliaryTooltip} =
    useFeatureOnboarding();

  function handleTaskCompletion({taskType, metadata, onClose}: CompletedTask) {
    if (!isFeatureOnboardingEnabled) {
      onClose?.();
      return;
    }

    const tasks = Object.values(TaskType);
    // `isTaskCompleted` answers from the last render, so the task at hand still counts as open and
    // has to be included by hand. With product and expense done, a sale gives true.
    const isFinished = tasks.every((task) => task === taskType || isTaskCompleted(task));
    const {successDrawerRoute, prerequisiteTask} = TASK_COMPLETION_CONFIG[taskType];
    // With the sale done, a product gets no drawer, since its drawer would offer a finished task.
    // A sale has no prerequisite and keeps its drawer.
    const nextDrawer = prerequisiteTask && isTaskCompleted(prerequisiteTask) ? undefined : successDrawerRoute;

    markTaskAsCompleted(taskType);
    createAnalyticsEvent({
      eventName: EventNames.suggestedTaskCompleted,
      params: {task: taskType, drawer_displayed: isFinished || nextDrawer !== undefined},
    });
    // Runs before the navigation below, so that a callback which goes back leaves the task's
    // screen and not the new drawer.
    onClose?.();

    if (isFinished) {
      navigate('FeatureOnboardingCompletedDrawer', {taskType, metadata});
      // Not awaited: the drawer is opened first and doesn't depend on the request.
      void setFirstTimeUseRequest({userId: user.id, newFirstTimeUse: {[HOME_WALKTHROUGH_SHOWED]: true}});
      return;
    }
    // Shows the hint of this task and hides those of the others. The last task returns before this
    // and leaves the hints as they were.
    tasks.forEach((task) => setAuxiliaryTooltip(task, task === taskType));
    if (nextDrawer) dispatch(CommonActions.navigate(nextDrawer, metadata));
  }

  return {handleTaskCompletion};
}
