import {isSameText} from '@/modules/core/utils/isSameText';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';

/** Tells whether the store has another category of that name. */
export function useVerifyCategoryExists(ownId?: string) {
  const {categories} = useGetCategories();

  return {
    verifyCategoryExists: (searched: string) =>
      // A stored category can lack its name.
      categories.some(({id, name}) => id !== ownId && isSameText(name ?? '', searched)),
  };
}
