import type {Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {TextField} from '@/modules/core/forms/TextField';
import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import type {AttributeFormValues} from './useAttributeForm';

interface AttributeOptionInputProps {
  control: Control<AttributeFormValues>;
  index: number;
  /** An option above has the same text. */
  isDuplicate: boolean;
}

export function AttributeOptionInput({control, index, isDuplicate}: AttributeOptionInputProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantForm'});

  return (
    <TextField
      control={control}
      name={`options.${index}.optionValue`}
      accessibilityLabel={`${t('options')} ${index + 1}`}
      placeholder={t('optionInputPlaceholder')}
      autoComplete="off"
      maxLength={LONGEST_NAME}
      error={isDuplicate ? t('duplicateOption') : undefined}
      containerStyle={{flex: 1}}
      testID={`variant-option-input-${index}`}
    />
  );
}
