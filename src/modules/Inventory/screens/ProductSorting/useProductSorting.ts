import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useToast} from '@/modules/core/toast/useToast';
import {
  clearSortPreferences,
  getSortPreferences,
  setSortPreferences,
} from '@/modules/Inventory/repositories/sortPreferences';
import type {ProductFilter} from '@/modules/Inventory/types';

interface Choice {
  productSortName: string;
  productOrder: string;
}

/** The order of the products that the user is choosing, beginning with the one in force. */
export function useProductSorting(filters: ProductFilter[]) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.sorting'});
  const navigation = useNavigation();
  const {showToast} = useToast();
  const [choice, setChoice] = useState<Choice>();

  useEffect(() => {
    getSortPreferences().then(
      ({productSortName, productOrder}) => {
        // Who was quicker than the device has chosen already.
        if (productSortName && productOrder) setChoice((chosen) => chosen ?? {productSortName, productOrder});
      },
      () => {},
    );
  }, []);

  const sortingData = filters.map((filter) => ({
    ...filter,
    options: filter.options.map((option) => ({
      ...option,
      isSelected: filter.field === choice?.productSortName && option.value === choice.productOrder,
    })),
  }));

  async function handleApplySorting() {
    if (!choice) return showToast({type: 'info', title: t('applyErrorToast')});
    const {productSortName, productOrder} = choice;
    await setSortPreferences(productSortName, productOrder);

    const chosen = sortingData.flatMap(({options}) => options).find(({isSelected}) => isSelected);
    showToast({type: 'success', title: t('successToast', {sorting: chosen?.label ?? ''})});
    createAnalyticsEvent({eventName: EventNames.appInventorySortingApplied, params: {productSortName, productOrder}});
    navigation.goBack();
  }

  async function handleClearSorting() {
    await clearSortPreferences();
    setChoice(undefined);
    showToast({type: 'success', title: t('successClearToast')});
  }

  return {
    sortingData,
    handleSelect: (productSortName: string, productOrder: string) => setChoice({productSortName, productOrder}),
    // A choice that can't be kept leaves the sheet as it is.
    handleApplySorting: () => void handleApplySorting().catch(() => {}),
    handleClearSorting: () => void handleClearSorting().catch(() => {}),
  };
}
