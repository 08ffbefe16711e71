import {InputV2, resPx} from 'native-ui-kit';
import {useController} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';

export function DescriptionInput({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const {field} = useController({control, name: 'description'});
  const {value, onChange, onBlur, ref} = field;

  return (
    <InputV2
      ref={ref}
      label={t('description')}
      placeholder={t('descriptionPlaceholder')}
      multiline
      numberOfLines={4}
      textAlignVertical="top"
      heightInput={resPx(112)}
      clearTextOnFocus={false}
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      testID="product-description-input"
    />
  );
}
