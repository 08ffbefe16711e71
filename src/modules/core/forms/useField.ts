import type {Control, FieldPathByValue, FieldValues} from 'react-hook-form';
import {useController} from './useController';

/** Names the value of a form that a field shows; only values of its kind can be named. */
export interface FieldOf<Value, Values extends FieldValues, Output> {
  control: Control<Values, unknown, Output>;
  name: FieldPathByValue<Values, Value>;
}

export function useField<Value, Values extends FieldValues, Output>({control, name}: FieldOf<Value, Values, Output>) {
  const {field, fieldState} = useController({control, name});
  // The form knows the type only by the name, which the compiler can't follow here.
  return {...field, value: field.value as Value, error: fieldState.error};
}
