/*
 * Puts the shared label, helper and error texts around the foundation input and draws its box by
 * its state. The text belongs to the caller, and focus is the one thing tracked here, because the
 * look depends on it. The caller's focus and blur handlers run before that state is set.
 */
import {FontTypes} from 'native-ui-kit';
import {useState} from 'react';
import type {BlurEvent, FocusEvent} from 'react-native';
import {Input, type InputProps} from '../foundations/Input';
import {call} from '../foundations/serverValues';
import {getColorValue, typographies} from '../foundations/tokens';
import {getInputLook} from './baseInputStyles';
import {LabelledField, type FieldTexts} from './LabelledField';

export interface TextInputProps extends InputProps, FieldTexts {}

export function TextInput({
  label,
  value,
  error,
  style,
  helper,
  onFocus,
  onBlur,
  required,
  editable,
  labelProps,
  helperProps,
  errorProps,
  containerProps,
  ...inputProps
}: TextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // A number is a value too where it comes from the back end.
  const text = typeof value === 'number' ? String(value) : value;
  // The number 0 has become the text '0' by now and counts as filled. Tested as a number it would
  // look empty.
  const isEmpty = !text;
  // An undefined editable leaves the field usable, and just an explicit false disables it.
  const isDisabled = editable === false;

  const reportFocus = (event: FocusEvent) => {
    call(onFocus, event);
    setIsFocused(true);
  };
  const reportBlur = (event: BlurEvent) => {
    call(onBlur, event);
    setIsFocused(false);
  };

  // The caller's style stands last in the list and wins over font and colour. The focus handlers
  // follow the spread props, so tracking can't be switched off by them.
  return (
    <LabelledField
      {...{label, helper, error, required, labelProps, helperProps, errorProps, containerProps, isDisabled}}
    >
      <Input
        accessibilityLabel={label}
        radius="m"
        height="xxxl"
        padding="sm m"
        value={text}
        editable={editable}
        paddingNormalization
        {...getInputLook({isDisabled, isActive: isFocused, hasError: Boolean(error), isEmpty})}
        placeholderTextColor={getColorValue('neutrals.700')}
        style={[
          typographies.m,
          {
            fontFamily: FontTypes.Regular,
            color: getColorValue(isEmpty || isDisabled ? 'neutrals.700' : 'neutrals.900'),
          },
          style,
        ]}
        {...inputProps}
        onFocus={reportFocus}
        onBlur={reportBlur}
      />
    </LabelledField>
  );
}
