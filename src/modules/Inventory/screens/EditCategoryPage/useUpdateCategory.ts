import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/query/useWrite';
import {apiCategoriesRepository, type CategoryChange} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {updateCategory} from '@/modules/Inventory/repositories/useCases';

export function useUpdateCategory() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});

  const {write, isWriting, isSuccess, isError} = useWrite({
    run: (category: CategoryChange, {update}) =>
      update('category', (key) => updateCategory(apiCategoriesRepository)(category, key)),
    refreshes: 'changeCategories',
    successToast: t('editCategory.editCategorySuccess'),
    failureToast: {title: t('genericError.title'), description: t('genericError.subtitle')},
  });

  return {updateCategory: write, isLoading: isWriting, isSuccess, isError};
}
