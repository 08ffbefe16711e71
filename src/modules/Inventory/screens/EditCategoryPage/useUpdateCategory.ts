import {useQueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  apiCategoriesRepository,
  isCategoryNameTaken,
  type CategoryChange,
} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {updateCategory} from '@/modules/Inventory/repositories/useCases';
import type {ProductCategory} from '@/modules/Inventory/types';

export function useUpdateCategory({onNameTaken}: {onNameTaken: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const queryClient = useQueryClient();
  const {store} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    run: ({before, after}: Edited<CategoryChange>, {change}) =>
      change('category', {id: after.id, before, after}, updateCategory(apiCategoriesRepository)),
    refreshes: 'changeCategories',
    successToast: t('editCategory.editCategorySuccess'),
    failureToast: (error) =>
      isCategoryNameTaken(error)
        ? undefined
        : {title: t('genericError.title'), description: t('genericError.subtitle')},
    onFailure: (error) => isCategoryNameTaken(error) && onNameTaken(),
    onSuccess(_answer, {after}) {
      // The form has nothing unsaved from now on, and the fresh list may take its time.
      queryClient.setQueryData<ProductCategory[]>(['get-categories', store.id], (known) =>
        known?.map((category) => (category.id === after.id ? {...category, ...after} : category)),
      );
    },
  });

  return {updateCategory: write, isLoading: isWriting, isSuccess, isError};
}
