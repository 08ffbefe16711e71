/*
 * Draws a text field in a row with its icons, with an optional label above and an error message
 * below. The caller owns the text and passes it as `value`; the only state kept here is whether
 * the field has focus. That state, the variant, the error and the disabled flags go through
 * `useThemedStyleAdapter` to give the styles, and focus also helps to decide which leading icon is
 * shown.
 */
import {useId, useState, type Ref} from 'react';
import {
  TouchableOpacity,
  View,
  type ColorValue,
  type StyleProp,
  type TextInput,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {nameIcon} from '../icons/nameIcon';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {sayError} from '../typography/spokenState';
import {SpokenText} from '../typography/SpokenText';
import {Typography, type TypographyProps} from '../typography/Typography';
import {stylesInput, type InputVariant} from './stylesInput';
import {TextField} from './TextField';
import type {TextFieldProps} from './TextFieldProps';

interface InputIcon {
  /**
   * Also serves as the React key, so the icons of one field need different names.
   */
  name: IconName;
  onPressAction?: () => void;
  testId?: string;
  width?: number;
  height?: number;
  viewbox?: string;
  /**
   * Comes before the field's own `iconFill` and the theme's colour, but an error's colour
   * overrides all three.
   */
  iconFill?: string;
  accessibilityLabel?: string;
}

/**
 * `ref` and `style` are left out because they have props of their own here: `setInputRef` for the
 * first, and separate styles for the field, its row and the whole for the second.
 */
export interface InputProps extends Omit<TextFieldProps, 'ref' | 'style'> {
  variant?: InputVariant;
  label?: string;
  fontFamily?: TypographyProps['fontFamily'];
  /**
   * An empty string counts as no error: no message is drawn and the icons keep their usual colour.
   */
  error?: string;
  /**
   * Reaches the text field and the styles, but not the buttons in the row.
   */
  disabled?: boolean;
  disabledBorder?: boolean;
  /** Only the first three are drawn. */
  icons?: InputIcon[];
  iconFill?: string;
  /** The back arrow was pressed; emptying the text is up to the caller. */
  clearValue?: () => void;
  /**
   * Keeps the search icon in place even with focus or text, so `clearValue` is not called.
   */
  disableBackButton?: boolean;
  backIconWidth?: number;
  backIconHeight?: number;
  backIconViewbox?: string;
  onFocusChange?: (change: {state: boolean}) => void;
  /**
   * Called with `state: true` when focus is lost, just after `onFocusChange` has been called with
   * `state: false`.
   */
  onBlurChange?: (change: {state: boolean}) => void;
  setInputRef?: Ref<TextInput>;
  textInputAlign?: TextStyle['textAlign'];
  underlineColorAndroid?: ColorValue;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  customWrapperStyles?: StyleProp<ViewStyle>;
  /**
   * Applies to the `search` variant only, and `customWrapperStyles` comes after it and wins where
   * they differ.
   */
  styleInputWrapperSearchButton?: StyleProp<ViewStyle>;
  /** Draws the value in `customTextInputStyles`. */
  customTextInput?: boolean;
  customTextInputStyles?: StyleProp<TextStyle>;
}

const MOST_ICONS = 3;

/** A cross in a field takes its text away. */
const nameFieldIcon = (icon: IconName) => (/Close/.test(icon) ? getSpokenLabel('clear') : nameIcon(icon));

export function Input({
  variant = 'normal',
  value,
  label,
  fontFamily,
  error,
  disabled = false,
  disabledBorder = false,
  icons = [],
  iconFill,
  clearValue,
  disableBackButton = false,
  backIconWidth,
  backIconHeight,
  backIconViewbox,
  onFocusChange,
  onBlurChange,
  setInputRef,
  textInputAlign,
  underlineColorAndroid,
  inputStyle,
  containerStyle,
  customWrapperStyles,
  styleInputWrapperSearchButton,
  customTextInput = false,
  customTextInputStyles,
  ...fieldProps
}: InputProps) {
  // Ties the field to its message: `sayError` gets the same id that the message carries as
  // `nativeID`. `useId` keeps it distinct when several fields are on the screen.
  const errorId = useId();
  const [isFocused, setIsFocused] = useState(false);
  // Cut before the styles are made, so that `iconCount` matches the icons drawn: five given icons
  // count as 3.
  const shownIcons = icons.slice(0, MOST_ICONS);
  const {style} = useThemedStyleAdapter(stylesInput, {
    variant,
    isFocused,
    hasError: Boolean(error),
    disabled,
    disabledBorder,
    iconCount: shownIcons.length,
  });
  // The other variants have no leading icon, and so no button that calls `clearValue`.
  const hasLeadingIcon = variant === 'search' || variant === 'button';

  const reportFocus = () => {
    setIsFocused(true);
    onFocusChange?.({state: true});
  };
  const reportBlur = () => {
    onFocusChange?.({state: false});
    onBlurChange?.({state: true});
    setIsFocused(false);
  };

  // The back arrow stands in for the search icon during focus and stays after it while there is
  // text. An empty field without focus shows the search icon again.
  const renderLeadingIcon = () =>
    !disableBackButton && (isFocused || value) ? (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={getSpokenLabel('clear')}
        onPress={clearValue}
        style={touchTarget(16)}
        testID="clear-icon-button"
      >
        <Icon name="BackIcon" fill={iconFill} width={backIconWidth} height={backIconHeight} viewBox={backIconViewbox} />
      </TouchableOpacity>
    ) : (
      <Icon name="SearchIcon" fill={iconFill} />
    );

  // The order of the field's props matters. `fieldProps` follows the defaults, so a caller's
  // `testID` or `editable` replaces the one set here, and an `onFocus` there would take the place
  // of `reportFocus`. The ref and the style follow it and cannot be replaced that way. Within the
  // style, later entries win, with `customTextInputStyles` last.
  return (
    <View style={containerStyle}>
      {label && (
        <Typography variant="s" fontWeight="800" fontFamily={fontFamily} textStyle={style.label}>
          {label}
        </Typography>
      )}
      <View style={[style.row, variant === 'search' && styleInputWrapperSearchButton, customWrapperStyles]}>
        {hasLeadingIcon && renderLeadingIcon()}
        <TextField
          testID="clearValueTestId"
          accessibilityLabel={label}
          {...sayError(error, errorId)}
          selectionColor={style.selection.color}
          placeholderTextColor={style.placeholder.color}
          value={value}
          clearTextOnFocus
          editable={!disabled}
          selectTextOnFocus={!disabled}
          onFocus={reportFocus}
          onBlur={reportBlur}
          {...fieldProps}
          ref={setInputRef}
          underlineColorAndroid={underlineColorAndroid}
          style={[style.field, {textAlign: textInputAlign}, inputStyle, customTextInput && customTextInputStyles]}
        />
        {shownIcons.map((icon) => (
          <TouchableOpacity
            key={`icon-custom-${icon.name}`}
            accessibilityRole="button"
            aria-label={icon.accessibilityLabel ?? nameFieldIcon(icon.name)}
            onPress={icon.onPressAction}
            style={style.iconBox}
            testID={icon.testId}
          >
            <Icon
              name={icon.name}
              width={icon.width}
              height={icon.height}
              viewBox={icon.viewbox}
              fill={error ? style.error.color : (icon.iconFill ?? iconFill ?? style.icon.color)}
            />
          </TouchableOpacity>
        ))}
      </View>
      {error ? (
        <SpokenText variant="xs" fontWeight="400" nativeID={errorId} textStyle={style.error}>
          {error}
        </SpokenText>
      ) : null}
    </View>
  );
}
