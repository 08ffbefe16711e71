import {InputV2} from 'native-ui-kit';
import {useController} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {ShowInDigitalMenuInput} from '@/modules/Inventory/components/ShowInDigitalMenuInput';
import type {CategoryFormState} from './useCategoryForm';

interface FieldProps {
  control: CategoryFormState['control'];
}

/** The fields of a category. */
export function CategoryForm({control}: FieldProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm'});
  const {isRestaurant} = useIsStoreTypeRestaurant();

  return (
    <>
      <CategoryNameInput
        control={control}
        placeholder={t(isRestaurant ? 'namePlaceholderForMenu' : 'namePlaceholder')}
      />
      <ShowInDigitalMenuInput
        control={control}
        title={t(isRestaurant ? 'showInDigitalMenuCheckbox' : 'showInVirtualStore')}
        subtitle={t(isRestaurant ? 'showInDigitalMenuCheckboxHint' : 'showInVirtualStoreCheckboxHint')}
      />
    </>
  );
}

function CategoryNameInput({control, placeholder}: FieldProps & {placeholder: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm'});
  const {field, fieldState} = useController({control, name: 'name'});

  return (
    <InputV2
      required
      label={t('name')}
      placeholder={placeholder}
      clearTextOnFocus={false}
      autoComplete="off"
      value={field.value}
      error={fieldState.error?.message}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      testID="category-name-input"
    />
  );
}
