import {useFocusEffect, useIsFocused} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {getSortPreferences} from '@/modules/Inventory/repositories/sortPreferences';
import {FirstTime, useGetFirstTime} from './useGetFirstTime';
import {useSetFirstTime} from './useSetFirstTime';

const {SORTING_TOOLTIP_SHOWED} = FirstTime;

/** Whether the products are sorted as the user chose, and whether he still has to be told that he can. */
export function useProductSortingStatus() {
  const isFocused = useIsFocused();
  const {data: flags, isLoading} = useGetFirstTime();
  const {setFirstTimeFn} = useSetFirstTime();
  const [isOrderingEnabled, setIsOrderingEnabled] = useState(false);

  const checkSortingStatus = useCallback(async () => {
    const {productSortName, productOrder} = await getSortPreferences().catch(() => ({}) as Record<string, undefined>);
    setIsOrderingEnabled(Boolean(productSortName && productOrder));
  }, []);
  useFocusEffect(useCallback(() => void checkSortingStatus(), [checkSortingStatus]));

  return {
    isOrderingEnabled,
    showOrderingTooltip: isFocused && !isLoading && flags?.[SORTING_TOOLTIP_SHOWED] !== true,
    checkSortingStatus,
    handleCloseTooltip: () => void setFirstTimeFn({[SORTING_TOOLTIP_SHOWED]: true}),
  };
}
