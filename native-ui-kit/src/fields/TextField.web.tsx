import {useRef} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import type {TextFieldProps} from './TextFieldProps';

/** An iPhone's browser zooms in at a field with smaller letters, and stays so. No other browser knows the property. */
const LEAST_FONT_SIZE = CSS.supports('-webkit-touch-callout', 'none') ? 16 : 0;

/**
 * A browser would clear the field on focus without telling the form, so the text stays.
 * It also reports neither the start of a press nor the end of editing.
 */
export function TextField({
  clearTextOnFocus: _clearTextOnFocus,
  selectTextOnFocus = false,
  onPressIn,
  onFocus,
  onKeyPress,
  onEndEditing,
  onBlur,
  onSubmitEditing,
  style,
  ...fieldProps
}: TextFieldProps) {
  const selection = useSelection();
  const {fontSize = 0} = StyleSheet.flatten(style) ?? {};
  const isTooSmall = fieldProps.editable !== false && fontSize < LEAST_FONT_SIZE;
  const opensChooser = fieldProps.editable === false && onPressIn !== undefined;

  const reportFocus: TextInputProps['onFocus'] = (event) => {
    onFocus?.(event);
    if (selectTextOnFocus) selection.wait(event.target as unknown as HTMLInputElement);
  };
  const reportBlur: TextInputProps['onBlur'] = (event) => {
    onBlur?.(event);
    onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0]);
  };
  const reportSubmit: TextInputProps['onSubmitEditing'] = (event) => {
    if (opensChooser) onPressIn(event as unknown as Parameters<typeof onPressIn>[0]);
    else onSubmitEditing?.(event);
  };
  const handleKey: TextInputProps['onKeyPress'] = (event) => {
    selection.select();
    onKeyPress?.(event);
    if (!opensChooser || event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    onPressIn(event as unknown as Parameters<typeof onPressIn>[0]);
  };
  const pressProps = {
    onClick: onPressIn,
    ...(opensChooser && {role: 'combobox', 'aria-haspopup': 'dialog', 'aria-expanded': false}),
  } as TextInputProps;

  return (
    <TextInput
      {...fieldProps}
      {...pressProps}
      style={[style, isTooSmall && {fontSize: LEAST_FONT_SIZE}]}
      onFocus={reportFocus}
      onBlur={reportBlur}
      onKeyPress={handleKey}
      onSubmitEditing={reportSubmit}
    />
  );
}

/**
 * Selects the whole text once a press has placed its cursor. On a busy phone the first key can come sooner; selected
 * after it, what it typed would be lost to the second one.
 */
function useSelection() {
  const waiting = useRef<{field: HTMLInputElement; timer: ReturnType<typeof setTimeout>}>(undefined);

  const select = () => {
    const {field, timer} = waiting.current ?? {};
    waiting.current = undefined;
    clearTimeout(timer);
    if (field && field === document.activeElement) field.select();
  };
  const wait = (field: HTMLInputElement) => {
    waiting.current = {field, timer: setTimeout(select)};
  };

  return {wait, select};
}
