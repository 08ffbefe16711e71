import {useTranslation} from 'react-i18next';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useDeleteCategory} from './useDeleteCategory';

export function DeleteCategoryModal({navigation, route}: ScreenProps<'DeleteCategory'>) {
  const {category} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {deleteCategory, isLoading} = useDeleteCategory();

  return (
    <ConfirmDeletion
      title={t('deleteCategory.title', {categoryName: category.name})}
      subtitle={t('deleteCategory.subtitle')}
      confirmLabel={t('editCategory.delete')}
      cancelLabel={t('cancel')}
      isDeleting={isLoading}
      onConfirm={() => void deleteCategory(category)}
      onCancel={navigation.goBack}
    />
  );
}
