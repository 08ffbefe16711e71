import {Typography, TypographyFontWeight} from 'native-ui-kit/typography';
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import {TallimoTheme, Theme} from './appTheme';

const {FONT_SIZE, H, PALETTE, W} = TallimoTheme;

interface RoundedButtonProps {
  title?: string;
  color?: string;
  textfontWeight?: 'bold' | 'normal';
  height?: ViewStyle['height'];
  /** As wide as its place, or as its content. */
  size?: 'large' | 'auto';
  icon?: ReactNode;
  baseContainer?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  onPress?: () => void;
}

/** The wide button of the older screens. The round one with an icon is in `icons`. */
export function RoundedButton({
  title,
  color,
  textfontWeight = 'normal',
  height = H.m3,
  size = 'large',
  icon,
  baseContainer = styles.margins,
  containerStyle,
  testID,
  accessibilityLabel,
  onPress,
}: RoundedButtonProps) {
  return (
    <View style={[baseContainer, containerStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        testID={testID}
        style={[styles.button, size === 'large' && styles.large, {backgroundColor: color, height}]}
      >
        {icon}
        {title ? (
          <Typography
            fontWeight={textfontWeight === 'bold' ? TypographyFontWeight.Bold : undefined}
            textStyle={styles.title}
          >
            {title}
          </Typography>
        ) : null}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  margins: {marginHorizontal: W.m, marginVertical: H.s},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: Theme.FONT_SIZE.m,
    boxShadow: '0 2px 4px rgba(26, 39, 50, 0.2)',
  },
  large: {minWidth: '100%'},
  title: {color: PALETTE.white, fontSize: FONT_SIZE.m, lineHeight: FONT_SIZE.m * 1.4},
});
