/*
 * Draws a pressable button whose body is one of three: a loader, the printer content, or a label
 * with an icon on one side. The type and the disabled props are first reduced to a look, which
 * goes to styleButton together with size and shape. Loader, icon and text label then take their
 * colours from the resulting styles. Props not named here pass on to TouchableOpacity.
 */
import type {ReactNode} from 'react';
import {
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {Loader} from '../loader/Loader';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {IconPositions, type IconPosition} from './iconPositions';
import {PrinterContent} from './PrinterContent';
import {ButtonSize, ButtonTypes, styleButton, type ButtonType, type ContentAlign} from './styleButton';

export interface ButtonProps extends Omit<TouchableOpacityProps, 'style'> {
  /** A text, or a function that draws the label itself. */
  Label: string | (() => ReactNode);
  type?: ButtonType;
  /**
   * Goes to styleButton and is also the text variant of the label, so its values must be variants
   * that Typography knows.
   */
  size?: ButtonSize;
  disabled?: boolean;
  /** Looks disabled and still answers, so that a press can say what is missing. */
  fakeDisabled?: boolean;
  /**
   * Wins over `disabled` and `fakeDisabled` for the look, and blocks presses as `disabled` does.
   */
  disabledWhite?: boolean;
  loading?: boolean;
  icon?: IconName;
  /**
   * An ordinary button needs this as well as `icon`: without a side, no icon is drawn.
   */
  iconPosition?: IconPosition;
  iconWidth?: number;
  iconHeight?: number;
  iconRightMargin?: number;
  iconLeftMargin?: number;
  useRadius?: boolean;
  widthShadow?: boolean;
  contentAlign?: ContentAlign;
  useNunito?: boolean;
  fontWeight?: number | string;
  numberOfLines?: number;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the row inside an ordinary button, while `containerStyle` styles the button itself. The
   * loading and printer bodies do not use it.
   */
  buttonStyles?: StyleProp<ViewStyle>;
  dataTestId?: string;
  isPrinterSelected?: boolean;
  disableEdit?: boolean;
}

export function Button({
  Label,
  type = ButtonTypes.Default,
  size = ButtonSize.Medium,
  disabled = false,
  fakeDisabled = false,
  disabledWhite = false,
  loading = false,
  icon,
  iconPosition,
  iconWidth,
  iconHeight,
  iconRightMargin = 10,
  iconLeftMargin = 10,
  useRadius = false,
  widthShadow = false,
  contentAlign = 'center',
  useNunito = false,
  fontWeight = '800',
  numberOfLines = 1,
  labelStyle,
  containerStyle,
  buttonStyles,
  dataTestId = 'button-test-id',
  isPrinterSelected = false,
  disableEdit = false,
  ...touchableProps
}: ButtonProps) {
  // `fakeDisabled` counts here, for the look, but is left out of the `disabled` prop of the
  // touchable below, so a press still reaches `onPress`.
  const look = findLook({type, isDisabled: disabled || fakeDisabled, disabledWhite});
  const {style} = useThemedStyleAdapter(styleButton, {type, look, size, useRadius, widthShadow, contentAlign});
  const fontFamily = findFace(Number(fontWeight), useNunito);

  // The margin is passed in because its side depends on where the icon stands: a left icon needs
  // room on its right, a right one on its left.
  const renderIcon = (margins: ViewStyle) =>
    icon && (
      <Icon
        name={icon}
        width={iconWidth}
        height={iconHeight}
        fill={style.icon.color}
        color={style.icon.color}
        style={[style.iconBox, margins]}
        testID={`${dataTestId}-icon`}
      />
    );

  // A function draws the label entirely by itself, so `labelStyle`, `fontWeight` and
  // `numberOfLines` act on a text label only.
  const renderLabel = () =>
    typeof Label === 'function' ? (
      Label()
    ) : (
      <Typography
        variant={size}
        fontFamily={fontFamily}
        numberOfLines={numberOfLines}
        textStyle={[style.label, labelStyle]}
      >
        {Label}
      </Typography>
    );

  const renderContent = () => {
    // Checked before the printer type, so that a loading printer button shows the loader too.
    if (loading) {
      return (
        <View style={style.content}>
          <Loader size="m" color={style.label.color} />
        </View>
      );
    }
    if (type === ButtonTypes.Printer) {
      return (
        <PrinterContent
          Label={Label}
          iconWidth={iconWidth}
          iconHeight={iconHeight}
          fontFamily={fontFamily}
          disableEdit={disableEdit}
          numberOfLines={numberOfLines}
          isPrinterSelected={isPrinterSelected}
        />
      );
    }
    return (
      <View style={[style.content, buttonStyles]}>
        {iconPosition === IconPositions.Left && renderIcon({marginRight: iconRightMargin})}
        {renderLabel()}
        {iconPosition === IconPositions.Right && renderIcon({marginLeft: iconLeftMargin})}
      </View>
    );
  };

  // The caller's props are spread after the defaults, so they can replace `hitSlop` or
  // `aria-label`; a label drawn by a function gets no spoken name here and needs one from the
  // caller. `style` comes last and is left out of ButtonProps, which leaves `containerStyle` as
  // the way to style the button.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={typeof Label === 'string' ? Label : undefined}
      aria-busy={loading}
      activeOpacity={0.8}
      hitSlop={NEARBY_PRESS}
      disabled={disabled || disabledWhite}
      testID={dataTestId}
      {...touchableProps}
      style={[style.button, containerStyle]}
    >
      <TouchArea />
      {renderContent()}
    </TouchableOpacity>
  );
}

/**
 * The order sets the priority: white disabled, then disabled, then the button's own type. Only the
 * look changes: a disabled printer button gets the Disabled look, yet its body is still chosen by
 * `type`.
 */
function findLook({type, isDisabled, disabledWhite}: {type: ButtonType; isDisabled: boolean; disabledWhite: boolean}) {
  if (disabledWhite) return ButtonTypes.DisabledWhite;
  return isDisabled ? ButtonTypes.Disabled : type;
}

/**
 * Compares numbers, which is why Button converts first: '800' and 800 both give Roboto700, or Bold
 * with `useNunito`. Weights other than 400 and 800 give undefined, which leaves the font family to
 * Typography.
 */
function findFace(weight: number, useNunito: boolean) {
  if (weight === 400) return useNunito ? FontTypes.Regular : FontTypes.Roboto;
  if (weight === 800) return useNunito ? FontTypes.Bold : FontTypes.Roboto700;
  return undefined;
}
