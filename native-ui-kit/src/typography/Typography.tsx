/*
 * Draws text in the theme's size, colour and face for a variant, and leaves the other text props
 * to React Native's Text.
 */
import type {Ref} from 'react';
import {StyleSheet, Text, type StyleProp, type TextProps, type TextStyle} from 'react-native';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes, TypographyFontWeight, TypographySizes} from './tables';

export interface TypographyProps extends Omit<TextProps, 'style'> {
  variant?: `${TypographySizes}`;
  color?: string;
  fontFamily?: `${FontTypes}`;
  /** Picks the face; it isn't applied to the text as a weight. */
  fontWeight?: `${TypographyFontWeight}`;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<Text>;
}

/**
 * The default face depends on `fontWeight`, so that must be destructured first. '800' gives the
 * bold face, while '700' gives the regular one.
 */
export function Typography({
  variant = TypographySizes.m,
  color,
  fontWeight,
  fontFamily = fontWeight === TypographyFontWeight.Bold ? FontTypes.Bold : FontTypes.Regular,
  textStyle,
  ...textProps
}: TypographyProps) {
  const {style} = useThemedStyleAdapter(handleStyle, {variant, color, fontFamily});

  // Font scaling is off unless a caller passes it, since the props are spread after it.
  return <Text allowFontScaling={false} {...textProps} style={[style.text, textStyle]} />;
}

interface StyleValues {
  variant: `${TypographySizes}`;
  color?: string;
  fontFamily: string;
}

/**
 * `||` lets an empty colour fall back to the theme's too.
 */
function handleStyle({typographies, colors, variant, color, fontFamily}: TallimoTheme & StyleValues) {
  return StyleSheet.create({
    text: {...typographies[variant], color: color || colors.secondary.secondary_700, fontFamily},
  });
}
