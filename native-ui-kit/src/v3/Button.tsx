/*
 * Draws a button with a label and an optional icon, or a spinner in their place while it loads.
 * The variant, the size and whether it is disabled go into `buttonStyles`, and the label colour
 * that comes out is reused for the icon and the spinner, so the three always match.
 */
import {cloneElement, type ReactElement} from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  TouchableOpacity,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {TouchArea} from '../layout/TouchArea';
import {resPx, resText} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

export const ButtonVariant = {Primary: 'primary', Secondary: 'secondary', Danger: 'danger'} as const;
export const ButtonSize = {Large: 'lg', Medium: 'md', Small: 'sm'} as const;

type Variant = (typeof ButtonVariant)[keyof typeof ButtonVariant];
type Size = (typeof ButtonSize)[keyof typeof ButtonSize];

interface ButtonProps {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  variant?: Variant;
  size?: Size;
  /** Drawn in the label's colour. */
  icon?: ReactElement<{fill?: string; color?: string}>;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  loading?: boolean;
}

export function Button({
  label,
  onPress,
  variant = ButtonVariant.Primary,
  size = ButtonSize.Medium,
  icon,
  testID = 'button-v3',
  style: ownStyle,
  disabled = false,
  loading = false,
}: ButtonProps) {
  // `loading` is left out on purpose of the style inputs' meaning: a loading button can't be
  // pressed, but it keeps the colours of its variant and isn't dimmed.
  const {style} = useThemedStyleAdapterV1(buttonStyles, {variant, size, disabled, hasIcon: Boolean(icon)});
  const {color} = style.label;

  // While loading, the visible label is gone, so `aria-label` is what still names the button. The
  // icon is cloned with both `fill` and `color`, which replace its own, so it works whichever of
  // the two it reads. Only the small size gets the wider touch area.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-busy={loading}
      activeOpacity={0.8}
      hitSlop={size === ButtonSize.Small ? NEARBY_PRESS : undefined}
      disabled={disabled || loading}
      onPress={onPress}
      style={[style.container, ownStyle]}
      testID={testID}
    >
      {size === ButtonSize.Small && <TouchArea />}
      {loading ? (
        <ActivityIndicator size={SIZES[size].spinner} color={color} style={style.spinner} testID="spinner-button-v3" />
      ) : (
        <>
          {icon && cloneElement(icon, {fill: color, color})}
          <Typography numberOfLines={1} textStyle={style.label}>
            {label}
          </Typography>
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * Worked out once, when the module loads, and not again on later renders. It may stand below
 * Button because it is read only when a button renders.
 */
const SIZES: Record<Size, {height: number; padding: number; fontSize: number; spinner: number}> = {
  lg: {height: resPx(56), padding: resPx(16), fontSize: resText(18), spinner: resPx(24)},
  md: {height: resPx(48), padding: resPx(10), fontSize: resText(16), spinner: resPx(20)},
  sm: {height: resPx(36), padding: resPx(4), fontSize: resText(14), spinner: resPx(16)},
};

interface ButtonStyleInputs {
  variant: Variant;
  size: Size;
  disabled: boolean;
  hasIcon: boolean;
}

/**
 * Takes the theme and the inputs as two arguments, the form in which `useThemedStyleAdapterV1` is
 * used here.
 */
function buttonStyles({colors, corners}: TallimoTheme, {variant, size, disabled, hasIcon}: ButtonStyleInputs) {
  const {white, gray_400, gray_900} = colors.neutrals;
  const {danger_100, danger_500} = colors.semantic.danger;

  // A look without a `border` gets a border width of 0, so primary has none while secondary and
  // danger are outlined.
  const looks: Record<Variant, {fill: string; content: string; border?: string}> = {
    primary: {fill: gray_900, content: white},
    secondary: {fill: white, content: gray_900, border: gray_900},
    danger: {fill: danger_100, content: danger_500, border: danger_500},
  };
  // Being disabled wins over the variant. A disabled danger button is gray_400 with gray_900 text,
  // has no outline and is drawn at half opacity.
  const look = disabled ? {fill: gray_400, content: gray_900} : looks[variant];
  const {height, padding, fontSize} = SIZES[size];

  return StyleSheet.create({
    container: {
      height,
      padding,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: look.border ? resPx(2) : 0,
      borderColor: look.border ?? 'transparent',
      borderRadius: corners.xl,
      backgroundColor: look.fill,
      opacity: disabled ? 0.5 : 1,
    },
    label: {
      flexShrink: 1,
      marginLeft: hasIcon ? resPx(12) : 0,
      fontFamily: FontTypes.Bold,
      fontSize,
      textAlign: 'center',
      color: look.content,
    },
    spinner: {marginRight: resPx(8)},
  });
}
