import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';

export const useIsPriceCalculatorEnabled = () =>
  useSplitIO(SplitIOTreatmentNames.AppPriceCalculatorFeature).clientStateOn === true;
