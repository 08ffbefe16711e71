import type {BlurEvent} from 'react-native';
import {dropSeparators} from '../../utils/dropSeparators';
import {TextInput, type TextInputProps} from '../fields/TextInput';
import {call} from '../foundations/serverValues';
import {inForm} from './Form';
import {useFormField, type FormFieldProps} from './useFormField';

type InputProps = Omit<TextInputProps, keyof FormFieldProps | 'defaultValue'>;

export interface FormTextFieldProps extends FormFieldProps, InputProps {
  defaultValue?: unknown;
  /** From the stored value to the text that is shown. */
  formatter?: (value: unknown) => string;
  /** From the typed text, and the one that was shown before, to the value that is stored. */
  transformer?: (text: string, shownText: string) => unknown;
  /** Takes a number that was pasted in groups: "0560 0012-3456". */
  dropsSeparators?: boolean;
}

export const FormTextField = inForm(function FormTextField({
  name,
  rules,
  defaultValue,
  formatter,
  dropsSeparators = false,
  transformer = dropsSeparators ? dropSeparators : undefined,
  value: givenValue,
  error,
  onBlur,
  onChangeText,
  ...inputProps
}: FormTextFieldProps) {
  const field = useFormField({name, rules, defaultValue, value: givenValue, error});
  const value = typeof formatter === 'function' ? formatter(field.value) : field.value;
  // Without a text the input would keep showing what was typed before a reset.
  const text = value === undefined || value === null ? '' : String(value);

  const reportBlur = (event: BlurEvent) => {
    call(onBlur, event);
    field.markTouched();
  };
  const changeText = (typed: string) => {
    call(onChangeText, typed);
    field.change(typeof transformer === 'function' ? transformer(typed, text) : typed);
  };

  return <TextInput value={text} error={field.error} onBlur={reportBlur} onChangeText={changeText} {...inputProps} />;
});
