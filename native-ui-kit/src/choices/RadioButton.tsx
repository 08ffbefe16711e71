/*
 * Draws one radio row: a round mark, a text and an optional description, in a single touchable.
 * The chosen look is the base, a thick coloured ring, and a row that is not chosen gets a cover
 * laid over that ring. The selected prop therefore works in reverse throughout, for the drawing as
 * well as for what is announced. No state is kept here; the parent decides which row is chosen.
 */
import {StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {TouchArea} from '../layout/TouchArea';
import {colors as palette} from '../theme/colors';
import {resPx, resText} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';

/**
 * Each of these is applied after the built-in style for its part, so it wins where both set the
 * same property.
 */
export interface RadioButtonStyles {
  customMainContainer?: StyleProp<ViewStyle>;
  customRadioButtonIcon?: StyleProp<ViewStyle>;
  customTextContainer?: StyleProp<ViewStyle>;
  customRadioButtonText?: StyleProp<TextStyle>;
  customRadioButtonDescription?: StyleProp<TextStyle>;
}

interface RadioButtonProps extends RadioButtonStyles {
  /** True draws the row as NOT chosen. */
  selected?: boolean;
  disabled?: boolean;
  onPressRadioButton?: () => void;
  text?: string;
  description?: string;
  activeOpacity?: number;
  /**
   * Width and height pass through resPx before use, while borderRadius is used as given.
   */
  width?: number;
  height?: number;
  borderRadius?: number;
  /**
   * This colour and the border settings below belong to the cover, so they show only on a row that
   * is not chosen, and the two colours give way to greys when it is disabled.
   */
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  /**
   * Falls back to the text; an empty string is turned into undefined so that no empty name is set.
   */
  accessibilityLabel?: string;
}

export function RadioButton({
  selected = false,
  disabled = false,
  onPressRadioButton,
  text,
  description,
  activeOpacity = 0.6,
  width = 20,
  height = 20,
  borderRadius = 12.5,
  backgroundColor = palette.neutrals.white,
  borderColor = palette.neutrals.gray_600,
  borderWidth = 2,
  accessibilityLabel = text,
  customMainContainer,
  customRadioButtonIcon,
  customTextContainer,
  customRadioButtonText,
  customRadioButtonDescription,
}: RadioButtonProps) {
  // The size is worked out once here because the mark, its cover and the disabled ring must match
  // exactly.
  const {style} = useThemedStyleAdapter(RadioButtonStyle, {
    disabled,
    size: {width: resPx(width), height: resPx(height)},
    borderRadius,
    cover: {backgroundColor, borderColor, borderWidth},
  });

  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={!selected}
      accessibilityLabel={accessibilityLabel || undefined}
      activeOpacity={activeOpacity}
      hitSlop={NEARBY_PRESS}
      disabled={disabled}
      onPress={onPressRadioButton}
      style={[style.row, customMainContainer]}
    >
      <TouchArea />
      <View style={[style.mark, customRadioButtonIcon]}>
        <View style={!selected && disabled && style.disabledRing}>{selected && <View style={style.cover} />}</View>
      </View>
      <View style={[style.texts, customTextContainer]}>
        <Typography textStyle={[style.text, customRadioButtonText]}>{text}</Typography>
        {description ? (
          <Typography textStyle={[style.description, customRadioButtonDescription]}>{description}</Typography>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

/**
 * What the style factory needs besides the theme.
 */
interface StyleValues {
  disabled: boolean;
  size: {width: number; height: number};
  borderRadius: number;
  cover: {backgroundColor: string; borderColor: string; borderWidth: number};
}

/**
 * The mark's border is 5 wide, so a mark of 20 has 10 left inside. The cover is still 20 and sits
 * centred, running 5 past that space on each side and so over the ring. When disabled, a chosen
 * row shows a grey mark with disabledRing in it, and any other row shows the cover in greys.
 */
function RadioButtonStyle({spacing, disabled, size, borderRadius, cover}: TallimoTheme & StyleValues) {
  const {white, gray_400, gray_500, gray_600} = palette.neutrals;
  // Used for both the text and the description; a custom text style can still replace it.
  const color = disabled ? gray_600 : palette.secondary.secondary_500;

  return StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center'},
    mark: {
      ...size,
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: spacing.m,
      borderWidth: 5,
      borderRadius,
      borderColor: disabled ? gray_400 : palette.semantic.success.success_600,
      backgroundColor: disabled ? gray_600 : white,
    },
    disabledRing: {...size, borderWidth: 2, borderRadius: 100, borderColor: gray_500},
    // As large as the whole mark, so that the green ring under it doesn't show.
    cover: {
      ...size,
      borderRadius,
      borderWidth: cover.borderWidth,
      borderColor: disabled ? gray_500 : cover.borderColor,
      backgroundColor: disabled ? gray_400 : cover.backgroundColor,
    },
    texts: {flexShrink: 1},
    text: {fontSize: resText(16), lineHeight: resText(24), color},
    description: {fontSize: resText(14), lineHeight: resText(20), color},
  });
}
