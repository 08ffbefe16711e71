import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/SplitIOContextProvider';

/** For tab bars that try another order. */
export const useIsNavbarExperiment = () => ({
  isNavbarExperiment: useSplitIO().splitState[SplitIOTreatmentNames.AppB2bNavbarExperiment],
});
