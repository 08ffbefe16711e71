import {InputV2} from 'native-ui-kit';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import type {FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from './useField';

interface TextFieldProps extends Omit<InputV2Props, 'value' | 'error' | 'onChangeText' | 'onBlur'> {
  /** Takes out of a typed text what doesn't belong there. */
  clean?: (text: string) => string;
}

/** A text of a form, with what is wrong with it. */
export function TextField<Values extends FieldValues, Output>({
  control,
  name,
  clean = (text) => text,
  ...inputProps
}: TextFieldProps & FieldOf<string | undefined, Values, Output>) {
  const {value = '', error, onChange, onBlur} = useField({control, name});

  return (
    <InputV2
      clearTextOnFocus={false}
      {...inputProps}
      value={value}
      error={error?.message}
      onChangeText={(text) => onChange(clean(text))}
      onBlur={onBlur}
    />
  );
}
