import {AppFlagNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
import {useAppFlags} from '@/modules/core/featureFlags/SplitIOContextProvider';

/** For tab bars that try another order. */
export const useIsNavbarExperiment = () => ({
  isNavbarExperiment: useAppFlags().splitState[AppFlagNames.AppB2bNavbarExperiment],
});
