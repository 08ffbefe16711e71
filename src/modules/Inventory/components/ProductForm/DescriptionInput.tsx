import {useTranslation} from 'react-i18next';
import {TextField} from '@/modules/core/forms/TextField';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';

export function DescriptionInput({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <TextField
      control={control}
      name="description"
      multiline
      label={t('description')}
      placeholder={t('descriptionPlaceholder')}
      testID="product-description-input"
    />
  );
}
