import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {TaskType, type FeatureOnboardingOrigin} from '@/modules/Onboarding/types';
import {useFeatureOnboardingStore} from './useFeatureOnboardingStore';
import {useIsFeatureOnboardingEnabled} from './useIsFeatureOnboardingEnabled';

/** How far a new owner has come with the first tasks. To everybody else they all count as done. */
export function useFeatureOnboarding() {
  const {user} = useSession();
  const {isFeatureOnboardingEnabled} = useIsFeatureOnboardingEnabled();
  const store = useFeatureOnboardingStore();
  const {completedTasks, isFeatureOnboardingWidgetOpen, isNewOnboardingUser} = store.getUserData(user?.id);

  const tasks = Object.values(TaskType);
  const isTaskCompleted = (taskType: TaskType) => !isFeatureOnboardingEnabled || completedTasks[taskType];

  const trackFirstSale = (eventName: string, params: Record<string, string>) => {
    if (!isTaskCompleted('create_sale')) createAnalyticsEvent({eventName, params});
  };

  return {
    isFeatureOnboardingEnabled,
    isTaskCompleted,
    markTaskAsCompleted(taskType: TaskType) {
      if (!isTaskCompleted(taskType)) store.markTaskAsCompleted(user.id, taskType);
    },
    isFeatureOnboardingCompleted: tasks.every(isTaskCompleted),
    totalTasks: tasks.length,
    completedTasksCount: tasks.filter((taskType) => completedTasks[taskType]).length,

    isFeatureOnboardingWidgetOpen,
    setFeatureOnboardingWidgetOpen: (isOpen: boolean) => store.setFeatureOnboardingWidgetOpen(user.id, isOpen),
    isNewOnboardingUser,
    setNewOnboardingUser: (isNew: boolean) => store.setNewOnboardingUser(user.id, isNew),

    setAuxiliaryTooltip: store.setAuxiliaryTooltip,
    isAdvancedProductCreation: store.isAdvancedProductCreation,
    setAdvancedProductCreation: store.setAdvancedProductCreation,

    trackSuggestedTaskSaleNavigation(origin?: FeatureOnboardingOrigin) {
      const params = navigationRef.getCurrentRoute()?.params as {featureOnboardingOrigin?: string} | undefined;
      trackFirstSale(EventNames.suggestedTaskSaleCreation, {
        origin: origin ?? params?.featureOnboardingOrigin ?? 'widget',
      });
    },
    trackSuggestedTaskSaleTypeSelection: ({withProducts}: {withProducts: boolean}) =>
      trackFirstSale(EventNames.suggestedSaleTypeCreation, {type: withProducts ? 'sale_with_product' : 'free_sale'}),
  };
}
