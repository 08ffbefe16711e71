/*
 * Shows the name and the visibility of a category as fields of a form that the caller owns. The
 * values travel through `control`, and this component keeps none itself. The two flags on the
 * form's state go to the leave guard instead of the fields. Labels and hints depend on whether the
 * store is a restaurant.
 */
import {useTranslation} from 'react-i18next';
import {TextField} from '@/modules/core/forms/TextField';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {ShowInDigitalMenuInput} from '@/modules/Inventory/components/ShowInDigitalMenuInput';
import type {CategoryFormState} from './useCategoryForm';

interface CategoryFormProps extends Pick<CategoryFormState, 'control'> {
  hasUnsavedChanges: boolean;
  isSaving: boolean;
}

/** The fields of a category, which aren't left by mistake. */
export function CategoryForm({control, ...changes}: CategoryFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  // `changes` is what remains of the props without `control`: `hasUnsavedChanges` and `isSaving`.
  // A prop added to this component lands in the guard too, unless it is taken out above.
  useLeaveGuard(changes);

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
