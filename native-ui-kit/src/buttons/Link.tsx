import {
  Image,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import {TouchArea} from '../layout/TouchArea';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';
import {IconPositions, type IconPosition} from './iconPositions';

const LinkTypes = {Primary: 'primary', Underline: 'underline', Disabled: 'disabled', Danger: 'danger'} as const;

type LinkType = (typeof LinkTypes)[keyof typeof LinkTypes] | 'colorText';

interface LinkProps extends Pick<TouchableOpacityProps, 'onPress'> {
  label?: string;
  type?: LinkType;
  size?: TypographyProps['variant'];
  fontWeight?: number | string;
  fontFamilyProp?: TypographyProps['fontFamily'];
  colorText?: string;
  /** A picture, not the name of a kit icon. */
  icon?: ImageSourcePropType;
  iconPosition?: IconPosition;
  iconWidth?: number;
  iconHeight?: number;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  opacity?: number;
  dataTestId?: string;
}

export function Link({
  label,
  type = LinkTypes.Primary,
  size,
  fontWeight,
  fontFamilyProp,
  colorText,
  icon,
  iconPosition,
  iconWidth,
  iconHeight,
  labelStyle,
  containerStyle,
  disabled = false,
  opacity = 0.55,
  dataTestId = 'link-test-id',
  onPress,
}: LinkProps) {
  const {style} = useThemedStyleAdapter(styleLink, {colorText, hasWeight: fontWeight !== undefined});
  const fontFamily = fontFamilyProp ?? (Number(fontWeight) === 800 ? FontTypes.Bold : FontTypes.Regular);

  const renderPicture = () => icon && <Image source={icon} alt="" style={{width: iconWidth, height: iconHeight}} />;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      activeOpacity={opacity}
      hitSlop={NEARBY_PRESS}
      disabled={disabled}
      onPress={onPress}
      style={[style.link, containerStyle]}
      testID={dataTestId}
    >
      <TouchArea />
      <View style={style.content}>
        {iconPosition === IconPositions.Left && renderPicture()}
        <Typography
          variant={size}
          fontFamily={fontFamily}
          textStyle={[style[type], labelStyle]}
          testID={`text-${dataTestId}`}
        >
          {label}
        </Typography>
        {iconPosition === IconPositions.Right && renderPicture()}
      </View>
    </TouchableOpacity>
  );
}

function styleLink({colors, colorText, hasWeight}: TallimoTheme & {colorText?: string; hasWeight: boolean}) {
  const {secondary_700} = colors.secondary;

  return StyleSheet.create({
    link: {width: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent'},
    content: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10},
    primary: {color: secondary_700},
    underline: {
      color: colorText ?? secondary_700,
      textDecorationLine: 'underline',
      fontWeight: hasWeight ? '800' : '400',
    },
    danger: {color: colors.semantic.danger.danger_500},
    disabled: {color: colors.neutrals.gray_600},
    colorText: {color: colors.neutrals.black},
  });
}
