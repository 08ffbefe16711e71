import {useState} from 'react';
import {TextInput, type TextInputProps} from 'react-native';
import type {TextFieldProps} from './TextFieldProps';

/**
 * An iPhone forgets what it selected when a number is written without its marks on focus. So the selection is asked
 * for together with that text, until the user types or places the cursor.
 */
export function TextField({
  selectTextOnFocus = false,
  onFocus,
  onChange,
  onSelectionChange,
  onBlur,
  ...fieldProps
}: TextFieldProps) {
  const [isSelected, setIsSelected] = useState(false);

  const reportFocus: TextInputProps['onFocus'] = (event) => {
    setIsSelected(selectTextOnFocus);
    onFocus?.(event);
  };
  const reportChange: TextInputProps['onChange'] = (event) => {
    setIsSelected(false);
    onChange?.(event);
  };
  const reportSelection: TextInputProps['onSelectionChange'] = (event) => {
    // The press that gives the focus places the cursor too, and may tell so before anything is drawn.
    if (isSelected) setIsSelected(false);
    onSelectionChange?.(event);
  };
  const reportBlur: TextInputProps['onBlur'] = (event) => {
    setIsSelected(false);
    onBlur?.(event);
  };

  return (
    <TextInput
      allowFontScaling={false}
      selectTextOnFocus={selectTextOnFocus}
      {...fieldProps}
      selection={isSelected ? {start: 0, end: fieldProps.value?.length ?? 0} : fieldProps.selection}
      onFocus={reportFocus}
      onChange={reportChange}
      onSelectionChange={reportSelection}
      onBlur={reportBlur}
    />
  );
}
