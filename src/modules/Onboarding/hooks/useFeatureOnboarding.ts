import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import type {TaskType} from '@/modules/Onboarding/types';
import {useFeatureOnboardingStore} from './useFeatureOnboardingStore';

/** How far a new owner has come with the first tasks. As long as nobody is given any, they all count as done. */
export function useFeatureOnboarding() {
  const setAuxiliaryTooltip = useFeatureOnboardingStore((state) => state.setAuxiliaryTooltip);
  const isTaskCompleted = (_taskType: TaskType): boolean => true;

  const trackFirstSale = (eventName: string, params: Record<string, string>) => {
    if (!isTaskCompleted('create_sale')) createAnalyticsEvent({eventName, params});
  };

  return {
    isTaskCompleted,
    setAuxiliaryTooltip,
    trackSuggestedTaskSaleNavigation: (origin: string) =>
      trackFirstSale(EventNames.suggestedTaskSaleCreation, {origin}),
    trackSuggestedTaskSaleTypeSelection: ({withProducts}: {withProducts: boolean}) =>
      trackFirstSale(EventNames.suggestedSaleTypeCreation, {type: withProducts ? 'sale_with_product' : 'free_sale'}),
  };
}
