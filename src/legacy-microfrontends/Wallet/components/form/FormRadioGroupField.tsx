/*
 * Ties a RadioGroup to a form: the stored value goes down as the chosen one and a new choice is
 * stored. Label and error are drawn here because the group has no texts of its own.
 */
import {FieldError} from '../fields/LabelledField';
import {RadioGroup, type RadioGroupProps} from '../fields/RadioGroup';
import {Box} from '../foundations/Box';
import {call} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {inForm} from './Form';
import {useFormField, type FormFieldProps} from './useFormField';

interface FormRadioGroupFieldProps extends FormFieldProps, Omit<RadioGroupProps, keyof FormFieldProps> {
  label?: string;
}

export const FormRadioGroupField = inForm(function FormRadioGroupField({
  name,
  rules,
  label,
  value,
  error,
  onChange,
  ...groupProps
}: FormRadioGroupFieldProps) {
  const field = useFormField({name, rules, value, error});

  // The group reports no blur, so a choice also marks the field as touched. The caller's onChange
  // runs before the value is stored.
  const change = (chosen: unknown) => {
    call(onChange, chosen as never);
    field.change(chosen);
    field.markTouched();
  };

  return (
    <Box margin={{bottom: 'sm'}}>
      <Text.Sm bold margin={{bottom: 'xxs'}}>
        {label}
      </Text.Sm>
      <RadioGroup aria-label={label} value={field.value} onChange={change} {...groupProps} />
      {field.error ? <FieldError>{field.error}</FieldError> : null}
    </Box>
  );
});
