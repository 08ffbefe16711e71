import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect, useState} from 'react';
import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {useSelectProducts} from '@/modules/Cart/useSelectProducts';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {useNavbarSearch} from '@/modules/Inventory/hooks/useNavbarSearch';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';

/** Connects the top bar's search, and lets the back button of a phone undo what was chosen here. */
export function useNavbar({isNewSale}: {isNewSale: boolean}) {
  const navigation = useNavigation();
  const {initialProductsSelected, productsSelected, resetProductsSelected} = useSelectProducts();
  const [recordedAtStart] = useState(() => transactionStore.getState().recordedLines);
  useNavbarSearch();

  // What was searched for in the inventory isn't seen here, not even for a moment.
  useLayoutEffect(() => useInventoryStore.getState().setSearch(), []);

  useBackPress(() => {
    // It asks first, and whoever leaves it begins anew.
    if (isNewSale) return false;
    navigation.goBack();
    // Another phone has changed the recorded lines since, which would be undone as well.
    if (haveLinesChanged({...transactionStore.getState().recordedLines, recordedLines: recordedAtStart})) return true;
    const isUndone = initialProductsSelected.length > 0 && productsSelected.length > 0;
    if (JSON.stringify(productsSelected) !== JSON.stringify(initialProductsSelected)) {
      resetProductsSelected(isUndone ? initialProductsSelected : []);
    }
    return true;
  });

  return {closeSearch: () => navigation.setParams({searchEnabled: false, topbarSearch: undefined})};
}
