/*
 * Draws a small rounded label with an optional icon before it and, if it can be pressed, a close
 * mark after it. Type, colour and variant go through the themed style function, and the icons then
 * take their fill from the resulting label style. `onPress` alone decides whether the tag acts as
 * a button, for touch, focus and screen readers alike.
 */
import {Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Icon, type IconV2Name} from '../icons/secondSet/Icon';
import {If} from '../layout/If';
import {TouchArea} from '../layout/TouchArea';
import {FontWeights} from '../theme/tallimoOldTheme';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography, type TypographyProps} from '../typography/Typography';

export const TagColor = {
  DANGER: 'danger',
  NEUTRAL: 'neutral',
  INFO: 'info',
  SUCCESS: 'success',
  WARNING: 'warning',
  PRIMARY: 'primary',
} as const;

/** A solid or a light fill. */
export const TagType = {PRIMARY: 'primary', SECONDARY: 'secondary'} as const;

/**
 * `shades` is a record over these values, so a new colour won't compile until it has shades there.
 */
export type TagColorValue = (typeof TagColor)[keyof typeof TagColor];
type TagTypeValue = (typeof TagType)[keyof typeof TagType];
export type TagVariant = NonNullable<TypographyProps['variant']>;

interface TagProps {
  label?: string;
  type?: TagTypeValue;
  color?: TagColorValue;
  /**
   * Sets the label's text size and, unless `iconSize` is given, the side of the leading icon.
   */
  variant?: TagVariant;
  iconName?: IconV2Name;
  iconSize?: number;
  /** Makes the tag pressable and gives it a close mark. */
  onPress?: () => void;
  /**
   * Styles the coloured pill, not the pressable around it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function Tag({
  label,
  type = TagType.PRIMARY,
  color = TagColor.NEUTRAL,
  variant = 'xs',
  iconName,
  iconSize,
  onPress,
  containerStyle,
  labelStyle,
}: TagProps) {
  const {style} = useThemedStyleAdapter(TagStyle, {type, colorType: color, variant});
  // Taken from the drawn-up style, so a colour in `labelStyle` changes the text but not the icons.
  const fill = style.label.color;
  // `icon` in the sheet only carries this number. The close mark keeps its own size and doesn't
  // follow it.
  const edge = iconSize ?? style.icon.fontSize;

  return (
    <Pressable
      hitSlop={NEARBY_PRESS}
      // Phones would read a mere mark as a button that is switched off.
      accessible={Boolean(onPress)}
      focusable={Boolean(onPress)}
      role={onPress && 'button'}
      aria-label={onPress && label}
      disabled={!onPress}
      onPress={onPress}
      style={style.tag}
      testID="tag"
    >
      {onPress && <TouchArea />}
      <View style={[style.pill, containerStyle]}>
        <If condition={iconName}>
          <Icon name={iconName} fill={fill} width={edge} height={edge} testID="right-icon" />
        </If>
        <Typography variant={variant} numberOfLines={1} textStyle={[style.label, labelStyle]}>
          {label}
        </Typography>
        <If condition={onPress}>
          <Icon name="CloseCircleXSIcon" fill={fill} testID="close-icon" />
        </If>
      </View>
    </Pressable>
  );
}

/**
 * Spread over the theme into one object, so a name here must not equal a theme key.
 */
interface StyleValues {
  type: TagTypeValue;
  colorType: TagColorValue;
  variant: TagVariant;
}

function TagStyle({colors, spacing, typographies, type, colorType, variant}: TallimoTheme & StyleValues) {
  const {white, black, gray_400, gray_800} = colors.neutrals;
  const {success, info, warning, danger} = colors.semantic;
  const {primary_100, primary_500} = colors.primary;

  const shades: Record<TagColorValue, {solid: string; light: string; onSolid?: string; onLight?: string}> = {
    neutral: {solid: gray_800, light: gray_400},
    success: {solid: success.success_500, light: success.success_100},
    info: {solid: info.info_500, light: info.info_100},
    warning: {solid: warning.warning_500, light: warning.warning_100},
    danger: {solid: danger.danger_500, light: danger.danger_100},
    primary: {solid: primary_500, light: primary_100, onSolid: black, onLight: black},
  };
  // A shade without its own text colours gets white on solid and its solid colour on light. So a
  // danger tag is white on danger_500 or danger_500 on danger_100, while primary is black on both.
  const {solid, light, onSolid = white, onLight = solid} = shades[colorType];
  const isSolid = type === TagType.PRIMARY;

  // The label may shrink and the tag is at most as wide as its parent, so a long label is cut to
  // one line and leaves room for the icons.
  return StyleSheet.create({
    tag: {maxWidth: '100%'},
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing.xxxs,
      borderRadius: 1000,
      backgroundColor: isSolid ? solid : light,
    },
    icon: {fontSize: typographies[variant].fontSize},
    label: {
      flexShrink: 1,
      fontWeight: FontWeights.Bold,
      paddingHorizontal: spacing.xxxs,
      color: isSolid ? onSolid : onLight,
    },
  });
}
