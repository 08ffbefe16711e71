import {InputV2} from 'native-ui-kit';
import {useController} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';

export function ProductNameInput({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const {field, fieldState} = useController({control, name: 'name'});
  const {value, onChange, onBlur, ref} = field;

  return (
    <InputV2
      ref={ref}
      required
      label={t('name')}
      clearTextOnFocus={false}
      autoComplete="off"
      value={value}
      error={fieldState.error?.message}
      onChangeText={onChange}
      onBlur={onBlur}
      testID="product-name-input"
    />
  );
}
