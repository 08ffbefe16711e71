/*
 * Draws a button with a title, an icon or both, sized by the theme's tokens and wrapped in a view
 * that carries its margins. The props are gathered into one style, `look`, which is laid over the
 * fixed styles, while `renderContent` makes the inside unless a loader takes its place. A press
 * does nothing while the button loads or is disabled. The badge is drawn after the button as its
 * sibling, so it takes no part in the button's row.
 */
import {Loader, Typography, TypographyFontWeight} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import {AppIcon} from '../icons/AppIcon';
import {FontWeights, TallimoTheme, Theme} from './appTheme';
import {IconButton} from './IconButton';

const {FONT_SIZE, H, HEIGHT, PALETTE, W} = TallimoTheme;

/**
 * Worked out once, when the module loads, so a later change of the window does not reach these
 * widths. `large`, the default, is the whole width of the parent.
 */
const MIN_WIDTHS = {m: W.m * 22, sm: W.s * 24, s: W.s * 22, xs: W.s * 17, large: '100%'} as const;

interface RoundedButtonProps {
  title?: string;
  color?: string;
  /**
   * Falls back to `color`, and shows only with the type `outline`, as the border is 0 wide
   * otherwise.
   */
  borderColor?: string;
  /**
   * Colours the title, the product icon and the loader; an `icon` from the caller is drawn as it
   * was given.
   */
  fontColor?: string;
  textFontSize?: number;
  textfontWeight?: 'bold' | 'normal';
  height?: ViewStyle['height'];
  /** Sets the least width; with any other value the button is as wide as its content. */
  size?: keyof typeof MIN_WIDTHS | (string & {});
  squared?: boolean;
  icon?: ReactNode;
  iconRight?: boolean;
  /** Shows a product in place of the icon. */
  isSelectProduct?: boolean;
  /** Marks the button as needing attention. */
  badge?: boolean;
  /**
   * Puts the loader in place of icon and title and blocks presses, but does not bring the disabled
   * look.
   */
  loading?: boolean;
  disabled?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default margins, whereas `containerStyle` is added to whichever of the two is in
   * force.
   */
  baseContainer?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Only `solid` has the shadow and only `outline` the border; the background is `color` with all
   * three.
   */
  type?: 'solid' | 'outline' | 'clear';
  testID?: string;
  accessibilityLabel?: string;
  onPress?: () => void;
}

/** The wide button of the older screens. The round one with an icon is in `icons`. */
export function RoundedButton({
  title,
  color,
  borderColor = color,
  fontColor = PALETTE.white,
  textFontSize = FONT_SIZE.m,
  textfontWeight = FontWeights.Normal,
  height = H.m3,
  size = 'large',
  squared = false,
  icon,
  iconRight = false,
  isSelectProduct = false,
  badge = false,
  loading = false,
  disabled = false,
  disabledStyle,
  baseContainer = styles.margins,
  containerStyle,
  type = 'solid',
  testID,
  accessibilityLabel,
  onPress,
}: RoundedButtonProps) {
  const look: ViewStyle = {
    backgroundColor: color,
    borderColor,
    borderWidth: type === 'outline' ? 1 : 0,
    borderRadius: squared ? HEIGHT.s * 1.5 : Theme.FONT_SIZE.m,
    height,
    minWidth: MIN_WIDTHS[size as keyof typeof MIN_WIDTHS],
  };

  // Called only when no loader is shown. An empty title draws no text at all, and the line height
  // follows the font size: 20 gives 28.
  const renderContent = () => (
    <>
      {isSelectProduct ? <AppIcon name="product" size={25} color={fontColor} /> : icon}
      {title ? (
        <Typography
          fontWeight={textfontWeight === FontWeights.Bold ? TypographyFontWeight.Bold : undefined}
          textStyle={{
            color: fontColor,
            fontSize: textFontSize,
            lineHeight: textFontSize * 1.4,
            marginLeft: isSelectProduct ? 10 : 0,
          }}
        >
          {title}
        </Typography>
      ) : null}
    </>
  );

  // The order of the button's styles decides: the disabled styles come after `look`, so that their
  // grey replaces `color`, and `disabledStyle` can still change that grey.
  return (
    <>
      <View style={[baseContainer, containerStyle]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          aria-busy={loading}
          disabled={disabled || loading}
          onPress={onPress}
          testID={testID}
          style={[
            styles.button,
            type === 'solid' && styles.raised,
            iconRight && styles.reversed,
            look,
            disabled && [styles.disabled, disabledStyle],
          ]}
        >
          {loading ? <Loader size="m" color={fontColor} /> : renderContent()}
        </TouchableOpacity>
      </View>
      {badge && (
        <View style={styles.badge} aria-hidden>
          <IconButton name="ExclamationMark" height={25} border backgroundColor="red" color={PALETTE.white} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  margins: {marginHorizontal: W.m, marginVertical: H.s},
  button: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
  reversed: {flexDirection: 'row-reverse'},
  raised: {boxShadow: '0 2px 4px rgba(26, 39, 50, 0.2)'},
  disabled: {backgroundColor: PALETTE.grayDisable},
  badge: {alignSelf: 'flex-end', bottom: 8, right: 15, zIndex: 10},
});
