import {InputV2} from 'native-ui-kit';
import {sayList} from 'native-ui-kit/typography/spokenState';
import type {Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import {useField} from '@/modules/core/forms/useField';
import type {AttributeFormValues} from './useAttributeForm';

interface AttributeNameInputProps {
  control: Control<AttributeFormValues>;
  /** Of the suggestions below the field, while they are open. */
  listId?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  onTyped?: (name: string) => void;
}

export function AttributeNameInput({control, listId, onFocus, onBlur, onTyped}: AttributeNameInputProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantForm'});
  const {value, error, onChange, ref, ...field} = useField<string, AttributeFormValues, AttributeFormValues>({
    control,
    name: 'name',
  });

  const type = (name: string) => {
    onChange(name);
    onTyped?.(name);
  };
  const leave = () => {
    field.onBlur();
    onBlur?.();
  };

  return (
    <InputV2
      ref={ref}
      required
      label={t('name')}
      placeholder={t('nameInputPlaceholder')}
      clearTextOnFocus={false}
      maxLength={LONGEST_NAME}
      autoComplete="off"
      {...sayList(listId)}
      value={value}
      error={error?.message}
      onChangeText={type}
      onFocus={onFocus}
      onBlur={leave}
      testID="variant-name-input"
    />
  );
}
