import {useState} from 'react';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';

/** One category of the store. It stays when it is deleted, as its page is still drawn while it slides away. */
export function useGetCategory({categoryId}: {categoryId: string}) {
  const {categories, isLoading, refetch} = useGetCategories();
  const current = categories.find(({id}) => id === categoryId);
  const [known, setKnown] = useState(current);
  if (current && current !== known) setKnown(current);

  return {category: current ?? known, isLoading, refetch};
}
