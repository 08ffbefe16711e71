import {SplitIOTreatmentNames} from './commonsTreatmentNames';
import {useSplitIO} from './SplitIOContextProvider';

export const useIsNavbarExperiment = () => ({
  isNavbarExperiment: useSplitIO().splitState[SplitIOTreatmentNames.AppB2bNavbarExperiment],
});
