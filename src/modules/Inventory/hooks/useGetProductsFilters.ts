import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useShallow} from 'zustand/react/shallow';
import {categoryAll, useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';

/** What the products are narrowed to. The category holds until another screen comes into view. */
export function useGetProductsFilters() {
  const navigation = useNavigation();
  const filters = useInventoryStore(
    useShallow(({search, activeCategory, setActiveCategory, setSearch}) => ({
      search,
      activeCategory,
      setActiveCategory,
      setProductSearch: setSearch,
    })),
  );

  useEffect(
    () => navigation.addListener('blur', () => useInventoryStore.getState().setActiveCategory(categoryAll)),
    [navigation],
  );

  return filters;
}
