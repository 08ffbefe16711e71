import {InputV2, resPx} from 'native-ui-kit';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import type {FieldValues} from 'react-hook-form';
import {LONGEST_NAME, LONGEST_TEXT} from './textLengths';
import {useField, type FieldOf} from './useField';

interface TextFieldProps extends Omit<InputV2Props, 'ref' | 'value' | 'onChangeText' | 'onBlur'> {
  /** Stands in place of the form's own message. */
  error?: string;
  /** Takes out of a typed text what doesn't belong there. */
  clean?: (text: string) => string;
}

const NAMES = ['name', 'firstName', 'lastName'];
const FOUR_LINES = {numberOfLines: 4, heightInput: resPx(112), textAlignVertical: 'top'} as const;

/** A text of a form, with what is wrong with it. With `multiline` there is room for a few sentences. */
export function TextField<Values extends FieldValues, Output>({
  control,
  name,
  error,
  clean = (text) => text,
  ...inputProps
}: TextFieldProps & FieldOf<string | undefined, Values, Output>) {
  const {value = '', error: ownError, onChange, onBlur, ref} = useField({control, name});

  return (
    <InputV2
      clearTextOnFocus={false}
      maxLength={NAMES.includes(name) ? LONGEST_NAME : LONGEST_TEXT}
      {...(inputProps.multiline && FOUR_LINES)}
      {...inputProps}
      ref={ref}
      value={value}
      error={error ?? ownError?.message}
      onChangeText={(text) => onChange(clean(text))}
      onBlur={onBlur}
    />
  );
}
