/*
 * Draws a picture, or a text when there is no picture, in the middle of a rounded box. The props
 * that change colours, corners and borders go through the themed style sheet, while the sizes are
 * set inline. With neither picture nor text only the coloured box is left.
 */
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {colors as palette} from '../theme/colors';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';

interface AvatarProps {
  uri?: ImageSourcePropType;
  /** Shown when there is no picture. */
  text?: string;
  /**
   * Sizes the box; the picture takes the same size unless `iconWidth` or `iconHeight` says
   * otherwise.
   */
  width?: number;
  height?: number;
  iconWidth?: number;
  iconHeight?: number;
  /**
   * Rounds the picture only; the box has round corners either way.
   */
  iconRadius?: boolean;
  backgroundColor?: string;
  /**
   * Drawn around the picture, so it has no effect on a text.
   */
  border?: boolean;
  fontSize?: TypographyProps['variant'];
  /**
   * Shown as a dot on a picture only; a text avatar ignores it.
   */
  status?: 'none' | 'active' | 'inactive';
  dataTestId?: string;
}

export function Avatar({
  uri,
  text,
  width,
  height,
  iconWidth = width,
  iconHeight = height,
  iconRadius = true,
  backgroundColor,
  border = false,
  fontSize = 'm',
  status = 'none',
  dataTestId = 'avatar-test-id',
}: AvatarProps) {
  // Hands the values that the styles depend on to `styleAvatar`, which receives them together with
  // the theme.
  const {style} = useThemedStyleAdapter(styleAvatar, {backgroundColor, border, iconRadius, status});

  return (
    <View style={[style.box, {width, height}]} testID={dataTestId}>
      {uri && (
        <Image
          source={uri}
          resizeMode="cover"
          alt=""
          style={[style.picture, {width: iconWidth, height: iconHeight}]}
          testID={`image-${dataTestId}`}
        />
      )}
      {text && !uri && (
        <Typography
          variant={fontSize}
          color={palette.neutrals.gray_700}
          fontFamily={FontTypes.Bold}
          testID={`text-${dataTestId}`}
        >
          {text}
        </Typography>
      )}
      {uri && status !== 'none' && <View style={style.dot} testID={`dot-${dataTestId}`} />}
    </View>
  );
}

interface StyleValues {
  backgroundColor?: string;
  border: boolean;
  iconRadius: boolean;
  status: string;
}

/**
 * The rest pattern parts the theme's colours and corners from the avatar's own values, so a value
 * named `colors` or `corners` would clash with the theme. Without a background colour the box
 * takes the same grey as the picture's border.
 */
function styleAvatar({colors, corners, ...values}: TallimoTheme & StyleValues) {
  const {white, gray_400} = colors.neutrals;

  return StyleSheet.create({
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.xxl,
      backgroundColor: values.backgroundColor ?? gray_400,
    },
    picture: {
      borderRadius: values.iconRadius ? corners.xxl : 0,
      borderWidth: values.border ? 2 : 0,
      borderColor: gray_400,
    },
    dot: {
      position: 'absolute',
      top: 37,
      right: 1,
      width: 12,
      height: 12,
      borderWidth: 2,
      borderColor: white,
      borderRadius: corners.xxl,
      backgroundColor: values.status === 'active' ? colors.tertiary.tertiary_600 : colors.semantic.danger.danger_500,
    },
  });
}
