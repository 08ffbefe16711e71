import {FontTypes} from 'native-ui-kit';
import {Text as PlatformText, type TextProps as PlatformTextProps, type TextStyle} from 'react-native';
import {createSpace, layOver, type Space} from './boxStyle';
import {isNameIn, keepDrawable, pick} from './serverValues';
import {colors, getColorValue, typographies, type ColorPath, type TypographyName} from './tokens';

export interface TextProps extends PlatformTextProps {
  size?: TypographyName;
  rawSize?: {fontSize: number; lineHeight: number};
  color?: ColorPath;
  rawColor?: string;
  bold?: boolean;
  align?: 'center' | 'left';
  /** At most so many lines, the rest is cut. */
  lines?: number;
  /** Breaks onto further lines where a row would let it run over the edge. */
  wrap?: boolean;
  expand?: boolean;
  margin?: Space;
  padding?: Space;
  /** For bars and pills of one line: no room above and below the letters that only some phones add. */
  sameHeight?: boolean;
}

function SizedText({
  size,
  rawSize,
  color,
  rawColor,
  bold,
  align,
  lines,
  wrap,
  expand,
  margin,
  padding,
  sameHeight,
  style,
  children,
  ...textProps
}: TextProps) {
  const {fontSize, lineHeight} = {...pick(typographies, size, 'm'), ...rawSize};
  const tokenStyle: TextStyle = {
    fontSize,
    lineHeight,
    fontFamily: bold ? FontTypes.Bold : FontTypes.Regular,
    color: rawColor ?? getColorValue(color) ?? colors.neutrals[900],
    ...(isNameIn(ALIGNMENTS, align) && {textAlign: align}),
    // Browsers would shrink every text, phones none.
    ...(expand ? {flex: 1} : {flexShrink: wrap ? 1 : 0}),
    ...(sameHeight && {includeFontPadding: false, textAlignVertical: 'center'}),
    ...createSpace('margin', margin),
    ...createSpace('padding', padding),
  };

  return (
    <PlatformText
      allowFontScaling={false}
      numberOfLines={Number(lines) || undefined}
      {...textProps}
      style={layOver(tokenStyle, style)}
    >
      {keepDrawable(children)}
    </PlatformText>
  );
}

const ALIGNMENTS = {left: true, center: true, right: true, justify: true, auto: true};

export const Text = Object.assign(SizedText, {
  Xs: (props: TextProps) => <SizedText size="xs" {...props} />,
  Sm: (props: TextProps) => <SizedText size="sm" {...props} />,
  M: (props: TextProps) => <SizedText size="m" {...props} />,
  L: (props: TextProps) => <SizedText size="l" {...props} />,
  Xl: (props: TextProps) => <SizedText size="xl" {...props} />,
});
