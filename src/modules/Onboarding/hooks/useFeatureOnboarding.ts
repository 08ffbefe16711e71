/*
 * Joins the stored progress of the current user with the check whether the tasks are offered, and
 * gives screens one object to read and change it. When they aren't offered, each task counts as
 * completed, which in turn keeps task marking, sale tracking and the greeting drawer from doing
 * anything. The other setters write to the store regardless of that check.
 */
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {FeatureOnboardingOrigin, SUGGESTED_SALE_TYPE, TaskType} from '@/modules/Onboarding/types';
import {taskFlowMark} from '@/modules/Onboarding/utils/taskFlowMark';
import {useFeatureOnboardingStore} from './useFeatureOnboardingStore';
import {useIsFeatureOnboardingEnabled} from './useIsFeatureOnboardingEnabled';

/** How far a new owner has come with the first tasks. To everybody else they all count as done. */
export function useFeatureOnboarding() {
  const {user} = useSession();
  const {isFeatureOnboardingEnabled} = useIsFeatureOnboardingEnabled();
  const store = useFeatureOnboardingStore();
  // Without a user this reads the defaults; the setters below need `user.id`.
  const {completedTasks, isFeatureOnboardingWidgetOpen, isNewOnboardingUser} = store.getUserData(user?.id);

  const tasks = Object.values(TaskType);
  const isTaskCompleted = (taskType: TaskType) => !isFeatureOnboardingEnabled || completedTasks[taskType];

  const isFeatureOnboardingCompleted = tasks.every(isTaskCompleted);

  const trackFirstSale = (eventName: string, params: Record<string, string>) => {
    // Once a sale is marked as done, later ones send nothing, so the tracking has to come before
    // the marking.
    if (!isTaskCompleted('create_sale')) createAnalyticsEvent({eventName, params});
  };

  // `completedTasksCount` reads the stored marks directly, unlike `isTaskCompleted`: for a user
  // without marks to whom no tasks are offered, the count is 0 although
  // `isFeatureOnboardingCompleted` is true.
  return {
    isFeatureOnboardingEnabled,
    isTaskCompleted,
    markTaskAsCompleted(taskType: TaskType) {
      // The guard keeps a repeated task, or one that isn't offered, from being written to the
      // store.
      if (!isTaskCompleted(taskType)) store.markTaskAsCompleted(user.id, taskType);
    },
    isFeatureOnboardingCompleted,
    totalTasks: tasks.length,
    completedTasksCount: tasks.filter((taskType) => completedTasks[taskType]).length,

    isFeatureOnboardingWidgetOpen,
    setFeatureOnboardingWidgetOpen: (isOpen: boolean) => store.setFeatureOnboardingWidgetOpen(user.id, isOpen),
    isNewOnboardingUser,
    setNewOnboardingUser: (isNew: boolean) => store.setNewOnboardingUser(user.id, isNew),

    /** Whether the drawer with the first tasks has still to greet the user; it does so once. */
    shouldShowFeatureOnboardingDrawer: async () =>
      !isFeatureOnboardingCompleted && !(await taskFlowMark.isSet(user.id).catch(() => true)),
    // A failed write is ignored, so the drawer may greet again; a failed read above counts as
    // already greeted, so the drawer stays closed.
    setShouldShowFeatureOnboardingDrawer: () => taskFlowMark.set(user.id).catch(() => {}),

    auxiliaryTooltips: store.auxiliaryTooltips,
    setAuxiliaryTooltip: store.setAuxiliaryTooltip,
    isAdvancedProductCreation: store.isAdvancedProductCreation,
    setAdvancedProductCreation: store.setAdvancedProductCreation,

    // The given origin wins, then the one in the params of the current route, then the widget. The
    // route is read at the call, not at the render.
    trackSuggestedTaskSaleNavigation(origin?: FeatureOnboardingOrigin) {
      const params = navigationRef.getCurrentRoute()?.params as {featureOnboardingOrigin?: string} | undefined;
      trackFirstSale(EventNames.suggestedTaskSaleCreation, {
        origin: origin ?? params?.featureOnboardingOrigin ?? FeatureOnboardingOrigin.WIDGET,
      });
    },
    trackSuggestedTaskSaleTypeSelection: ({withProducts}: {withProducts: boolean}) =>
      trackFirstSale(EventNames.suggestedSaleTypeCreation, {
        type: SUGGESTED_SALE_TYPE[withProducts ? 'SALE_WITH_PRODUCT' : 'FREE_SALE'],
      }),
  };
}
