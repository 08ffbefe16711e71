import {isValidElement, useId, useImperativeHandle, useRef, useState, type ReactNode} from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  TouchableOpacity,
  View,
  type BlurEvent,
  type FocusEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconV2Name} from '../icons/secondSet/Icon';
import {resPx, resText} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {sayError} from '../typography/spokenState';
import {SpokenText} from '../typography/SpokenText';
import {Typography, type TypographyProps} from '../typography/Typography';
import {noFocusRing} from '../theme/noFocusRing';
import {TextField} from './TextField';
import type {TextFieldProps} from './TextFieldProps';

export interface InputV2Props extends TextFieldProps {
  label?: ReactNode;
  required?: boolean;
  error?: string;
  disabled?: boolean;
  /** For fields that open a chooser: the box never looks focused. */
  isDropDown?: boolean;
  icon?: IconV2Name;
  iconFill?: string;
  iconLeft?: IconV2Name;
  iconFillLeft?: string;
  /** Called when an icon is pressed and when a press on the text begins. */
  onPressAction?: () => void;
  prefixComponent?: ReactNode;
  borderColorFocus?: string | {borderColor?: string};
  heightInput?: number;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  fontFamily?: TypographyProps['fontFamily'];
}

export function InputV2({
  label,
  required = false,
  error,
  disabled = false,
  isDropDown = false,
  icon,
  iconFill,
  iconLeft,
  iconFillLeft,
  onPressAction,
  prefixComponent,
  borderColorFocus,
  heightInput = resPx(48),
  backgroundColor,
  containerStyle,
  fontFamily,
  onFocus,
  onBlur,
  ref,
  ...fieldProps
}: InputV2Props) {
  const fieldRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => fieldRef.current as TextInput);
  const labelId = useId();
  const errorId = useId();
  const [isFocused, setIsFocused] = useState(false);

  const shownError = disabled ? '' : error;
  const look = findLook({hasError: Boolean(shownError), disabled, isDropDown, isFocused});
  const focusColor = typeof borderColorFocus === 'object' ? borderColorFocus.borderColor : borderColorFocus;
  const {style} = useThemedStyleAdapter(InputStyle, {
    look,
    heightInput,
    backgroundColor,
    focusColor,
    hasIcon: Boolean(icon),
  });

  const reportFocus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const reportBlur = (event: BlurEvent) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  const renderIcon = (name: IconV2Name, fill?: string, testID?: string) => (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={typeof label === 'string' ? label : fieldProps.placeholder}
      // In the browser the field itself can be pressed and has the same name.
      aria-hidden={Platform.OS === 'web'}
      focusable={Platform.OS !== 'web'}
      disabled={disabled}
      onPress={onPressAction}
      style={style.icon}
      testID={testID}
    >
      <Icon name={name} fill={fill} disabled={disabled} />
    </TouchableOpacity>
  );

  return (
    <View style={containerStyle}>
      {label ? (
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={() => fieldRef.current?.focus()}
          style={style.labelRow}
          nativeID={labelId}
        >
          {isValidElement(label) ? (
            label
          ) : (
            <Typography variant="s" fontWeight="800" fontFamily={fontFamily} textStyle={style.label}>
              {label}
            </Typography>
          )}
          {required && (
            <Typography variant="s" fontWeight="700" fontFamily={fontFamily} textStyle={style.requiredMark}>
              *
            </Typography>
          )}
        </Pressable>
      ) : null}
      <View style={style.box}>
        {prefixComponent}
        {iconLeft && renderIcon(iconLeft, iconFillLeft)}
        <TextField
          testID="clearValueTestId"
          clearTextOnFocus
          editable={!disabled}
          onPressIn={disabled ? undefined : onPressAction}
          placeholderTextColor={style.placeholder.color}
          accessibilityLabel={typeof label === 'string' ? label : undefined}
          aria-labelledby={isValidElement(label) ? labelId : undefined}
          {...sayError(shownError, errorId)}
          {...fieldProps}
          ref={fieldRef}
          onFocus={reportFocus}
          onBlur={reportBlur}
          style={[style.field, fieldProps.style ?? style.text]}
        />
        {icon && renderIcon(icon, iconFill, `${fieldProps.testID ?? 'input'}-right-icon`)}
      </View>
      {shownError ? (
        <SpokenText variant="s" nativeID={errorId} textStyle={style.error}>
          {shownError}
        </SpokenText>
      ) : null}
    </View>
  );
}

type Look = 'error' | 'disabled' | 'focused' | 'idle';

function findLook(state: {hasError: boolean; disabled: boolean; isDropDown: boolean; isFocused: boolean}): Look {
  if (state.hasError) return 'error';
  if (state.disabled) return 'disabled';
  return state.isFocused && !state.isDropDown ? 'focused' : 'idle';
}

interface StyleValues {
  look: Look;
  heightInput: number;
  backgroundColor?: string;
  focusColor?: string;
  hasIcon: boolean;
}

function InputStyle({colors, spacing, look, heightInput, ...values}: TallimoTheme & StyleValues) {
  const {white, gray_200, gray_500, gray_700, gray_900} = colors.neutrals;
  const {danger_500} = colors.semantic.danger;
  const borderColors: Record<Look, string> = {
    error: danger_500,
    disabled: gray_500,
    focused: values.focusColor ?? colors.secondary.secondary_700,
    idle: gray_500,
  };
  const isDisabled = look === 'disabled';
  const textColor = isDisabled ? gray_700 : gray_900;

  return StyleSheet.create({
    labelRow: {flexDirection: 'row'},
    label: {color: textColor, fontWeight: '700', marginBottom: spacing.xxxs},
    requiredMark: {color: isDisabled ? gray_700 : danger_500, marginLeft: spacing.xxxs},
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      overflow: 'hidden',
      height: heightInput,
      borderWidth: 2,
      borderRadius: spacing.s,
      borderColor: borderColors[look],
      backgroundColor: isDisabled ? gray_200 : (values.backgroundColor ?? white),
    },
    field: {flex: 1, minWidth: 0, ...noFocusRing},
    text: {
      height: heightInput,
      paddingVertical: resPx(12),
      paddingLeft: resPx(16),
      // An icon keeps a distance of its own.
      paddingRight: resPx(values.hasIcon ? 4 : 16),
      fontFamily: FontTypes.Regular,
      fontSize: resText(16),
      lineHeight: resText(24),
      color: textColor,
    },
    placeholder: {color: gray_700},
    icon: {height: '100%', justifyContent: 'center', alignItems: 'flex-end', paddingHorizontal: resPx(10)},
    error: {
      color: danger_500,
      fontFamily: FontTypes.Regular,
      fontSize: resText(12),
      lineHeight: resText(16),
      marginVertical: spacing.xxxs,
    },
  });
}
