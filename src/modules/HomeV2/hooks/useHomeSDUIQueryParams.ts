/*
 * Gathers values from the country, session, onboarding, flag and time zone hooks into one object.
 * useSDUIHomeQuery sends that object to the home service and also puts it in its query key, so a
 * changed value leads to another query with a layout of its own.
 */
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useStoreTimeZone} from '@/modules/core/format/useStoreTimeZone';
import {useSession} from '@/modules/core/session/SessionContext';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {device} from '@/platform/device';
import {useHomeWalkthroughWasShown} from './useHomeWalkthroughWasShown';

/** By what the home service chooses the layout. Their values in this order are the key of the query. */
export function useHomeSDUIQueryParams() {
  const {country} = useGlobalContext();
  const {user, store, userType} = useSession();
  const {isNewOnboardingUser} = useFeatureOnboarding();
  const {homeWalkthroughWasShown} = useHomeWalkthroughWasShown();
  const timezone = useStoreTimeZone();
  const {clientStateOn: hasAssistant} = useSplitIO(SplitIOTreatmentNames.VirtualAssistantSuggestedFlag);

  // useSDUIHomeQuery compares country, userId, storeId and userRole by name when it looks for a
  // held layout, so these four names must stay the same in both places.
  return {
    country: country.id,
    userId: user?.id,
    storeId: store.id,
    experiments: JSON.stringify({
      [SplitIOTreatmentNames.CrossSellNewHome]: true,
      [SplitIOTreatmentNames.VirtualAssistantSuggestedFlag]: hasAssistant,
    }),
    lat: store.latitude,
    lng: store.longitude,
    appOs: device.platformName,
    userRole: userType,
    isNewOnboardingUser,
    hasCompletedWalkthrough: homeWalkthroughWasShown,
    timezone,
  };
}
