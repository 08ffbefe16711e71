import {SplitIOTreatmentNames} from './commonsTreatmentNames';
import {useSplitIO} from './SplitIOContextProvider';

/** For tab bars that try another order. */
export const useIsNavbarExperiment = () => ({
  isNavbarExperiment: useSplitIO().splitState[SplitIOTreatmentNames.AppB2bNavbarExperiment],
});
