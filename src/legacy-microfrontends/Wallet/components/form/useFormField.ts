import {useId} from 'react';
import {useController, type RegisterOptions} from 'react-hook-form';

export interface FormFieldProps {
  name: string;
  rules?: RegisterOptions;
  /** Shown in place of what the form holds. */
  value?: unknown;
  /** Shown in place of the message of a rule. */
  error?: string | false | null;
}

/** Binds an input to the field of that name in the form around it. */
export function useFormField({name, rules, value, error, defaultValue}: FormFieldProps & {defaultValue?: unknown}) {
  const ownName = useId();
  const {field, fieldState} = useController({name: name ? String(name) : ownName, rules, defaultValue});

  return {
    value: value ?? field.value,
    // The rules run from the start, but nobody wants to be corrected before having written anything.
    error: error ?? (fieldState.isTouched ? fieldState.error?.message : undefined),
    change: field.onChange as (value: unknown) => void,
    markTouched: field.onBlur,
  };
}
