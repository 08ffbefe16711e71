import {useId} from 'react';
import type {RegisterOptions} from 'react-hook-form';
import {useController} from '@/modules/core/forms/useController';

type PlainRules = Pick<RegisterOptions, 'required' | 'min' | 'max' | 'minLength' | 'maxLength' | 'validate'>;

export interface FormFieldProps {
  name: string;
  rules?: PlainRules & {
    /** As a text, since the back end writes it too. */
    pattern?: {value: string; message: string};
  };
  /** Shown in place of what the form holds. */
  value?: unknown;
  /** Shown in place of the message of a rule. */
  error?: string | false | null;
}

/** Binds an input to the field of that name in the form around it. */
export function useFormField({name, rules, value, error, defaultValue}: FormFieldProps & {defaultValue?: unknown}) {
  const ownName = useId();
  const {field, fieldState} = useController({
    name: name ? String(name) : ownName,
    rules: readRules(rules),
    defaultValue,
  });

  return {
    value: value ?? field.value,
    // The rules run from the start, but nobody wants to be corrected before having written anything.
    error: error ?? (fieldState.isTouched ? fieldState.error?.message : undefined),
    change: field.onChange as (value: unknown) => void,
    markTouched: field.onBlur,
  };
}

function readRules(rules: FormFieldProps['rules']): RegisterOptions | undefined {
  if (!rules?.pattern) return rules as PlainRules;
  const {value, message} = rules.pattern;
  return {...rules, pattern: {value: new RegExp(value), message}};
}
