/*
 * Ties a Select to a form: the stored value and the error go in, and a choice comes back to be
 * stored.
 */
import {Select, type SelectProps} from '../fields/Select';
import {call} from '../foundations/serverValues';
import {inForm} from './Form';
import {useFormField, type FormFieldProps} from './useFormField';

interface FormSelectFieldProps extends FormFieldProps, Omit<SelectProps, keyof FormFieldProps> {
  defaultValue?: unknown;
}

export const FormSelectField = inForm(function FormSelectField({
  name,
  rules,
  defaultValue,
  value,
  error,
  onBlur,
  onChange,
  ...selectProps
}: FormSelectFieldProps) {
  const field = useFormField({name, rules, defaultValue, value, error});

  // Runs whenever the list closes, so opening and dismissing it without a choice is enough to mark
  // the field as touched.
  const reportBlur = (event: object) => {
    call(onBlur, event);
    field.markTouched();
  };
  const change = (chosen: unknown) => {
    call(onChange, chosen as never);
    field.change(chosen);
  };

  return <Select value={field.value} error={field.error} onBlur={reportBlur} onChange={change} {...selectProps} />;
});
