/*
 * Draws a one-time code as six cells while an almost transparent text field on top of them takes
 * the input. The parent owns the value: typing, pasting and touching a cell work out a new one and
 * hand it to `onChange`, and the cells are drawn from what comes back. Only focus and the measured
 * width are kept here, the width to turn a touch position into a cell.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {TextField} from 'native-ui-kit/fields/TextField';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View, type GestureResponderEvent, type TextInput} from 'react-native';
import {findCode} from './findCode';

export const CODE_LENGTH = 6;
const CELLS = Array.from({length: CODE_LENGTH}, (_, index) => index);

interface CodeFieldProps {
  label: string;
  value: string;
  hasError: boolean;
  disabled: boolean;
  onChange(value: string): void;
}

/** One field drawn as six cells, so that a code can be typed, pasted or filled in by the phone. */
export function CodeField({label, value, hasError, disabled, onChange}: CodeFieldProps) {
  const {style} = useThemedStyleAdapter(createStyles, {hasError, disabled});
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);

  // A refusal empties the field: the next code is typed at once.
  const isRefused = hasError && !disabled && !value;
  // The focus waits until `disabled` is over, because a field that isn't editable can't take it.
  // An error that leaves digits in the cells doesn't move the focus. Typing makes `isRefused`
  // false again, so the next refusal triggers the effect anew.
  useEffect(() => {
    if (isRefused) field.current?.focus();
  }, [isRefused]);

  const handleText = (text: string) => {
    // A whole message may be pasted, so `findCode` goes first. When it finds nothing, the digits
    // are kept and cut to six: '12-34' becomes '1234'.
    const code = findCode(text) ?? text.replace(/\D/g, '').slice(0, CODE_LENGTH);
    if (code.length === CODE_LENGTH) field.current?.blur();
    onChange(code);
  };

  // Touching a cell clears it and those after.
  const clearFromTouch = ({nativeEvent}: GestureResponderEvent) => {
    // With a width of 300, a touch at 130 gives floor(2.6) = 2, so '12345' becomes '12'. Before
    // the first layout the width is 0 and the division gives Infinity or NaN; neither is below the
    // length, so nothing is cleared.
    const touched = Math.floor((nativeEvent.locationX / width) * CODE_LENGTH);
    if (!disabled && touched < value.length) onChange(value.slice(0, Math.max(0, touched)));
    // False declines the touch, which then still reaches the field and focuses it.
    return false;
  };

  const renderCell = (index: number) => {
    // The drawn caret stands in the first empty cell. A full code has length 6, which matches no
    // index from 0 to 5, so no cell is active.
    const isActive = isFocused && !disabled && index === value.length;
    return (
      <View key={index} style={[style.cell, isActive && style.active]}>
        <Typography variant="xl" fontWeight="800">
          {value[index] ?? (isActive ? '|' : '')}
        </Typography>
      </View>
    );
  };

  return (
    <View
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponderCapture={clearFromTouch}
    >
      <View style={style.cells} aria-hidden>
        {CELLS.map(renderCell)}
      </View>
      <TextField
        ref={field}
        accessibilityLabel={label}
        value={value}
        editable={!disabled}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        selection={{start: value.length, end: value.length}}
        style={style.field}
        testID="code-input"
        onChangeText={handleText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </View>
  );
}

const createStyles = ({colors, corners, hasError, disabled}: TallimoTheme & {hasError: boolean; disabled: boolean}) => {
  const {white, gray_500} = colors.neutrals;
  const {danger_500} = colors.semantic.danger;
  // While the field is disabled the red is held back, even if an error is still set.
  const isRed = hasError && !disabled;

  return StyleSheet.create({
    cells: {flexDirection: 'row', justifyContent: 'space-between'},
    cell: {
      width: resPx(48),
      height: resPx(56),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: isRed ? danger_500 : gray_500,
      backgroundColor: white,
    },
    active: {borderColor: isRed ? danger_500 : colors.secondary.secondary_500},
    // The field lies over its cells and takes the touches; what it holds is drawn by them.
    field: {position: 'absolute', inset: 0, opacity: 0.01},
  });
};
