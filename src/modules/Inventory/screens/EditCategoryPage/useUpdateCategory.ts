import {useTranslation} from 'react-i18next';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  apiCategoriesRepository,
  isCategoryNameTaken,
  type CategoryChange,
} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {updateCategory} from '@/modules/Inventory/repositories/useCases';

interface UpdateReactions {
  onSaved: (category: CategoryChange) => void;
  onNameTaken: () => void;
}

export function useUpdateCategory({onSaved, onNameTaken}: UpdateReactions) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});

  const {write, isWriting, isSuccess, isError, hasFailed} = useWrite({
    run: ({before, after}: Edited<CategoryChange>, {change}) =>
      change('category', {before, after}, updateCategory(apiCategoriesRepository)),
    refreshes: 'changeCategories',
    successToast: t('editCategory.editCategorySuccess'),
    failureToast: (error) =>
      isCategoryNameTaken(error)
        ? undefined
        : {title: t('genericError.title'), description: t('genericError.subtitle')},
    onSuccess: (_answer, {after}) => onSaved(after),
    onFailure: (error) => isCategoryNameTaken(error) && onNameTaken(),
  });

  return {updateCategory: write, isLoading: isWriting, isSuccess, isError, hasFailed};
}
