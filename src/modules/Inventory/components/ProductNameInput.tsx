/*
 * Binds the product form's `name` to a required text field, labelled from the texts of the create
 * form and with autofill switched off.
 */
import {useTranslation} from 'react-i18next';
import {TextField} from '@/modules/core/forms/TextField';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';

export function ProductNameInput({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <TextField
      control={control}
      name="name"
      required
      label={t('name')}
      autoComplete="off"
      testID="product-name-input"
    />
  );
}
