/*
 * Draws a label, an optional helper line and a bordered box around a text field, with the whole
 * box as the target of a press. The row inside lets touches through to the box, whose handler then
 * focuses the input through a ref. Disabling works on both layers: the box gets no presses and the
 * input can't be edited.
 */
import {FontTypes} from 'native-ui-kit';
import {noFocusRing} from 'native-ui-kit/theme/noFocusRing';
import {useRef, type ReactNode, type Ref} from 'react';
import {
  StyleSheet,
  Text as PlatformText,
  TextInput,
  type GestureResponderEvent,
  type TextInputProps,
} from 'react-native';
import {styled} from '../../utils/styled';
import {Box, Row, type BoxProps} from '../foundations/Box';
import {call} from '../foundations/serverValues';
import {Text, type TextProps} from '../foundations/Text';
import {getColorValue, typographies} from '../foundations/tokens';
import {Touchable, type TouchableProps} from '../foundations/Touchable';

/**
 * The style of the input can't be passed in, since its colour follows the disabled state. The box
 * and the row take their own props through touchableProps and containerProps.
 */
interface TouchableTextInputProps extends Omit<TextInputProps, 'style'> {
  label?: string;
  required?: boolean;
  textHelper?: string;
  labelProps?: TextProps;
  disabled?: boolean;
  /** Drawn at the end of the row. */
  startIcon?: ReactNode;
  touchableProps?: TouchableProps;
  containerProps?: BoxProps;
  /**
   * Counts as on unless it is exactly false. Turned off, a press runs the caller's handler and
   * leaves the focus where it is.
   */
  _focusInputOnPress?: boolean;
}

/** A text field in a box that can be pressed as a whole. */
export function TouchableTextInput({
  label,
  required = false,
  textHelper,
  labelProps,
  disabled = false,
  startIcon,
  touchableProps,
  containerProps,
  _focusInputOnPress,
  ...inputProps
}: TouchableTextInputProps) {
  // The row's pointerEvents keep touches from reaching the input, so the focus has to be given in
  // code.
  const inputRef = useRef<TextInput>(null);

  // This handler replaces the onPress within touchableProps, so it has to call that one itself,
  // which it does before moving the focus.
  const press = (event: GestureResponderEvent) => {
    call(touchableProps?.onPress, event);
    if (_focusInputOnPress !== false) inputRef.current?.focus();
  };

  // The order of the props decides who wins. The look, disabled and onPress follow touchableProps
  // and are fixed, while containerProps follow the row's own props and can replace them. When the
  // field is enabled, editable is whatever the caller gave, and undefined keeps the platform's
  // default; when disabled, it is false regardless.
  return (
    <Box>
      <Text.Sm {...labelProps} bold margin={{bottom: 'xxs'}}>
        {label} {required && ' '}
        {required && <StyledRequired>*</StyledRequired>}
      </Text.Sm>
      {textHelper ? (
        <Text.Sm {...labelProps} margin={{bottom: 'xxs'}}>
          {textHelper}
        </Text.Sm>
      ) : null}
      <Touchable
        // Screen readers and the tab key go to the text field inside.
        accessible={false}
        {...touchableProps}
        disabled={disabled}
        onPress={press}
        activeOpacity={touchableProps?.activeOpacity ?? 0.7}
        radius="m"
        padding="sm m sm m"
        background={disabled ? 'neutrals.200' : 'neutrals.white'}
        border="2 solid neutrals.500"
      >
        <Row align="center" pointerEvents="none" {...containerProps}>
          <StyledTextInput
            accessibilityLabel={label}
            placeholderTextColor={getColorValue('neutrals.700')}
            {...inputProps}
            ref={inputRef}
            editable={!disabled && inputProps.editable}
            style={{color: getColorValue(disabled ? 'neutrals.700' : 'neutrals.900')}}
          />
          {startIcon}
        </Row>
      </Touchable>
    </Box>
  );
}

/**
 * Children are taken out and not passed on. The given style follows the base one, so it adds the
 * colour to it.
 */
const StyledTextInput = ({style, children: _children, ...props}: TextInputProps & {ref: Ref<TextInput>}) => (
  <TextInput allowFontScaling={false} {...props} style={[styles.input, style]} />
);

const StyledRequired = styled(PlatformText, ({spacing, colors}) => ({
  marginLeft: spacing.xxxs,
  color: colors.semantic.danger_old.danger_200,
  fontFamily: FontTypes.Roboto700,
}));

/**
 * The minimum width of 0 lets the input shrink within the row, so the icon behind it keeps its
 * room. With the line height as its height and no padding, the space around the text comes from
 * the box.
 */
const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    height: typographies.m.lineHeight,
    padding: 0,
    fontFamily: FontTypes.Regular,
    ...typographies.m,
    ...noFocusRing,
  },
});
