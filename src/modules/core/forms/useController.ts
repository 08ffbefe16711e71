// eslint-disable-next-line no-restricted-imports
import {useController as useLibraryController, useWatch} from 'react-hook-form';
import type {FieldPath, FieldValues, UseControllerProps} from 'react-hook-form';

/** The library's own shows the first value again once the field holds `undefined`. */
export function useController<Values extends FieldValues, Name extends FieldPath<Values>, Output>(
  props: UseControllerProps<Values, Name, Output>,
) {
  const {field, ...states} = useLibraryController(props);
  const {control, name, defaultValue} = props;
  const value = useWatch({control, name, defaultValue, exact: true});
  return {...states, field: {...field, value}};
}
