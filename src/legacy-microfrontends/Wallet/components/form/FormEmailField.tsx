/*
 * A form's text field with the keyboard for email addresses, unless the caller picks another.
 */
import {FormTextField, type FormTextFieldProps} from './FormTextField';

export function FormEmailField(props: FormTextFieldProps) {
  return <FormTextField keyboardType="email-address" {...props} />;
}
