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
  const openBySpace: TextInputProps['onKeyPress'] = (event) => {
    if (event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    onPressIn?.(event as unknown as Parameters<typeof onPressIn>[0]);
  };
  const pressProps = {
    onClick: onPressIn,
    ...(opensChooser && {role: 'combobox', 'aria-haspopup': 'dialog', onKeyPress: openBySpace}),
  } as TextInputProps;

  return <TextInput {...fieldProps} {...pressProps} onBlur={reportBlur} onSubmitEditing={reportSubmit} />;
}
