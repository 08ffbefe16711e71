import {resPx, Typography, useTheme, type TypographyProps} from 'native-ui-kit';
import type {StyleProp, TextStyle} from 'react-native';

interface TextSegment {
  text: string;
  color?: string;
  /** "800" is bold. */
  fontWeight?: string;
  fontSize?: number;
}

interface EnrichedTextProps {
  text?: string | TextSegment[];
  textColor?: string;
  fontSize?: number;
  variant?: TypographyProps['variant'];
  role?: TypographyProps['role'];
  textStyle?: StyleProp<TextStyle>;
}

/** A text whose parts may differ in colour, weight and size. */
export function EnrichedText({text, textColor, fontSize, variant = 's', role, textStyle}: EnrichedTextProps) {
  const {white} = useTheme().theme.colors.neutrals;
  const ownColor = textColor ?? white;

  const describe = ({color = ownColor, fontWeight}: TextSegment, size = fontSize): TypographyProps => ({
    variant,
    color,
    fontWeight: Number(fontWeight) >= 700 ? '800' : '400',
    textStyle: [size !== undefined && {fontSize: size}, textStyle],
  });

  if (typeof text === 'string') {
    return (
      <Typography testID="banner-text" role={role} variant={variant} fontWeight="800" color={ownColor}>
        {text}
      </Typography>
    );
  }

  const [first, ...others] = Array.isArray(text) ? text : [];
  if (!first) return null;
  if (others.length === 0) {
    return (
      <Typography testID="banner-text" role={role} {...describe(first, first.fontSize)}>
        {first.text}
      </Typography>
    );
  }
  return (
    <Typography testID="banner-text" role={role} variant={variant} textStyle={textStyle}>
      {[first, ...others].map((segment, index) => (
        <Typography key={index} {...describe(segment, segment.fontSize && resPx(segment.fontSize))}>
          {segment.text}
          {index < others.length && ' '}
        </Typography>
      ))}
    </Typography>
  );
}
