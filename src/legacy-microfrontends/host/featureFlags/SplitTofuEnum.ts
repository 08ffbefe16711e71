import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';

/** The flags that ask a newcomer where the store is. */
export const SplitTofuEnum = {
  TOFU_ADDRESS_REQUEST_FLOW: SplitIOTreatmentNames.TofuAddressRequestFlow,
  TOFU_LOCATION_REQUEST_FLOW: SplitIOTreatmentNames.TofuLocationRequestFlow,
} as const;
