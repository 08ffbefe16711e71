import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {FirstTime, useGetFirstTime} from '@/modules/Inventory/hooks/useGetFirstTime';

/** Opens the introduction of variants, unless the user has seen it, and tells whether it did. Dishes have none. */
export function useVariantsWelcome() {
  const {navigate} = useNavigation();
  const {isConnected} = useInternetConnection();
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppVariantsFeature);
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {isLoading: isKindUnknown} = useStoreTypes();
  const {data, isPending} = useGetFirstTime();
  const [isWelcomed, setIsWelcomed] = useState(false);
  const hasVariants = clientStateOn && !isKindUnknown && !isRestaurant;
  const isDue = isConnected && hasVariants && !isPending && !data?.[FirstTime.PRODUCT_VARIANT_MODAL_SHOWED];

  useFocusEffect(
    useCallback(() => {
      if (!isDue) return;
      setIsWelcomed(true);
      navigate('VariantsWelcome');
    }, [isDue, navigate]),
  );

  return {isWelcomed};
}
