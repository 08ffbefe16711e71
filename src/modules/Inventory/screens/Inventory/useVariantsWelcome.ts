import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {FirstTime, useGetFirstTime} from '@/modules/Inventory/hooks/useGetFirstTime';

/** Opens the introduction of variants, unless the user has seen it. Dishes have none. */
export function useVariantsWelcome() {
  const {navigate} = useNavigation();
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppVariantsFeature);
  const {isRestaurant, storeTypeKey} = useIsStoreTypeRestaurant();
  const {data, isPending} = useGetFirstTime();
  const hasVariants = clientStateOn && storeTypeKey && !isRestaurant;
  const isDue = hasVariants && !isPending && !data?.[FirstTime.PRODUCT_VARIANT_MODAL_SHOWED];

  useFocusEffect(
    useCallback(() => {
      if (isDue) navigate('VariantsWelcome');
    }, [isDue, navigate]),
  );
}
