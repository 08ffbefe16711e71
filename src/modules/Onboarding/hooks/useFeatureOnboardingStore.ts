import {create} from 'zustand';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import type {TaskType} from '@/modules/Onboarding/types';

interface FeatureOnboardingStore {
  /** The first tasks after which a hint shows where to go on. */
  auxiliaryTooltips: Record<TaskType, boolean>;
  setAuxiliaryTooltip(taskType: TaskType, isShown: boolean): void;
}

export const useFeatureOnboardingStore = create<FeatureOnboardingStore>()((set) => ({
  auxiliaryTooltips: {create_product: false, create_sale: false, create_expense: false},
  setAuxiliaryTooltip: (taskType, isShown) =>
    set(({auxiliaryTooltips}) => ({auxiliaryTooltips: {...auxiliaryTooltips, [taskType]: isShown}})),
}));

onSessionEnd(() => useFeatureOnboardingStore.setState(useFeatureOnboardingStore.getInitialState()));
