import {InputV2} from 'native-ui-kit';
import type {Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {useField} from '@/modules/core/forms/useField';
import type {AttributeFormValues} from './useAttributeForm';

interface AttributeOptionInputProps {
  control: Control<AttributeFormValues>;
  index: number;
  /** An option above has the same text. */
  isDuplicate: boolean;
}

export function AttributeOptionInput({control, index, isDuplicate}: AttributeOptionInputProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantForm'});
  const {value, error, onChange, onBlur, ref} = useField<string, AttributeFormValues, AttributeFormValues>({
    control,
    name: `options.${index}.optionValue`,
  });

  return (
    <InputV2
      ref={ref}
      accessibilityLabel={`${t('options')} ${index + 1}`}
      placeholder={t('optionInputPlaceholder')}
      clearTextOnFocus={false}
      autoComplete="off"
      value={value}
      error={isDuplicate ? t('duplicateOption') : error?.message}
      onChangeText={onChange}
      onBlur={onBlur}
      containerStyle={{flex: 1}}
      testID={`variant-option-input-${index}`}
    />
  );
}
