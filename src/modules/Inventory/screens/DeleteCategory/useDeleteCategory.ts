import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiCategoriesRepository} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {deleteCategory} from '@/modules/Inventory/repositories/useCases';
import type {ProductCategory} from '@/modules/Inventory/types';

/** Deletes a category and leaves its page for the list. */
export function useDeleteCategory() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const navigation = useNavigation();

  const {write, isWriting, isSuccess, isError} = useWrite({
    run: ({id}: ProductCategory, {remove}) =>
      remove('category', (key) => deleteCategory(apiCategoriesRepository)(id, key)),
    refreshes: 'changeCategories',
    shows: (_answer, {id}) => ({id, record: null}),
    successToast: (_answer, {name}) => t('deleteCategory.deleteCategorySuccess', {categoryName: name}),
    failureToast: {title: t('genericError.title'), description: t('genericError.subtitle')},
    onSuccess: () => navigation.navigate('CategoriesPage', undefined, {pop: true}),
  });

  return {deleteCategory: write, isLoading: isWriting, isSuccess, isError};
}
