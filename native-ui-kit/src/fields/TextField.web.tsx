import {TextInput, type TextInputProps} from 'react-native';
import type {TextFieldProps} from './TextFieldProps';

/**
 * A browser would clear the field on focus without telling the form, so the text stays.
 * It also reports neither the start of a press nor the end of editing.
 */
export function TextField({
  clearTextOnFocus: _clearTextOnFocus,
  onPressIn,
  onEndEditing,
  onBlur,
  onSubmitEditing,
  ...fieldProps
}: TextFieldProps) {
  const opensChooser = fieldProps.editable === false && onPressIn !== undefined;

  const reportBlur: TextInputProps['onBlur'] = (event) => {
    onBlur?.(event);
    onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0]);
  };
  const reportSubmit: TextInputProps['onSubmitEditing'] = (event) => {
    if (opensChooser) onPressIn(event as unknown as Parameters<typeof onPressIn>[0]);
    else onSubmitEditing?.(event);
  };
  const clickProps = {onClick: onPressIn} as TextInputProps;

  return <TextInput {...fieldProps} {...clickProps} onBlur={reportBlur} onSubmitEditing={reportSubmit} />;
}
