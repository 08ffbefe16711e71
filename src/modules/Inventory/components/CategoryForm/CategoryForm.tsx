import {useTranslation} from 'react-i18next';
import {TextField} from '@/modules/core/forms/TextField';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {ShowInDigitalMenuInput} from '@/modules/Inventory/components/ShowInDigitalMenuInput';
import type {CategoryFormState} from './useCategoryForm';

/** The fields of a category. */
export function CategoryForm({control}: Pick<CategoryFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm'});
  const {isRestaurant} = useIsStoreTypeRestaurant();

  return (
    <>
      <TextField
        control={control}
        name="name"
        required
        label={t('name')}
        placeholder={t(isRestaurant ? 'namePlaceholderForMenu' : 'namePlaceholder')}
        autoComplete="off"
        testID="category-name-input"
      />
      <ShowInDigitalMenuInput
        control={control}
        title={t(isRestaurant ? 'showInDigitalMenuCheckbox' : 'showInVirtualStore')}
        subtitle={t(isRestaurant ? 'showInDigitalMenuCheckboxHint' : 'showInVirtualStoreCheckboxHint')}
      />
    </>
  );
}
