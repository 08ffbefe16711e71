/*
 * Opens the variants introduction when the inventory tab has focus and the conditions for it are
 * met. They depend on answers that arrive at different times, so the focus effect runs again
 * whenever the outcome changes while the tab is in view.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {FirstTime, useGetFirstTime} from '@/modules/Inventory/hooks/useGetFirstTime';

/** Introduces variants once to those who may create products, and tells whether it did. Dishes have none. */
export function useVariantsWelcome() {
  const {navigate} = useNavigation();
  const {isConnected} = useInternetConnection();
  const {isPermissionGranted} = useSession();
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppVariantsFeature);
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {isLoading: isKindUnknown} = useStoreTypes();
  const {data: seen} = useGetFirstTime();
  const [isWelcomed, setIsWelcomed] = useState(false);
  // While the kind of store is still loading it might be a restaurant, so variants count as absent
  // until then.
  const hasVariants = clientStateOn && !isKindUnknown && !isRestaurant;
  const isNews = isPermissionGranted(PERMISSIONS.CREATE_PRODUCTS_AND_INGREDIENTS) && hasVariants;
  // Undefined means that the answer isn't there yet, which must not pass for “not seen”.
  const isDue = isConnected && isNews && seen !== undefined && !seen[FirstTime.PRODUCT_VARIANT_MODAL_SHOWED];

  useFocusEffect(
    useCallback(() => {
      // The back end may still have to learn that it was seen.
      if (!isDue || isWelcomed) return;
      // Set before navigating, so that coming back to the tab doesn't open the introduction a
      // second time.
      setIsWelcomed(true);
      navigate('VariantsWelcome');
    }, [isDue, isWelcomed, navigate]),
  );

  return {isWelcomed};
}
