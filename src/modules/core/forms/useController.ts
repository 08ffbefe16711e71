// eslint-disable-next-line no-restricted-imports
import {useController as useLibraryController, useWatch} from 'react-hook-form';
import type {FieldPath, FieldValues, UseControllerProps} from 'react-hook-form';

/**
 * The library's own shows the first value again once the field holds `undefined`. It also takes what is typed while the
 * form is being saved, which would be lost when that succeeds.
 */
export function useController<Values extends FieldValues, Name extends FieldPath<Values>, Output>(
  props: UseControllerProps<Values, Name, Output>,
) {
  const {field, ...states} = useLibraryController(props);
  const {control, name, defaultValue} = props;
  const value = useWatch({control, name, defaultValue, exact: true});
  const {isSubmitting} = states.formState;
  const onChange: typeof field.onChange = (changed) => {
    if (!isSubmitting) field.onChange(changed);
  };
  return {...states, field: {...field, value, onChange}};
}
