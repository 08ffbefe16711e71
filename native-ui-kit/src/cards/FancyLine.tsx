/*
 * Draws a horizontal rule from two equal halves, with a short text between them unless a plain
 * line is asked for. The middle view stays in place when empty and then takes no width, so the
 * halves meet.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';

interface FancyLineProps {
  /** How much of the row each half of the line takes. */
  height?: number;
  /**
   * Falls back to a grey of the theme, as `colorSeparator` does for the text.
   */
  colorLine?: string;
  /** True draws a plain line; the text in the middle is there otherwise. */
  isVisibleSeparator?: boolean;
  separator?: string;
  colorSeparator?: string;
  customContainerStyles?: StyleProp<ViewStyle>;
  testId?: string;
}

export function FancyLine({
  height,
  colorLine,
  isVisibleSeparator = false,
  separator = 'O',
  colorSeparator,
  customContainerStyles,
  testId = 'fancy-line',
}: FancyLineProps) {
  // `||` rather than `??` also turns a height of 0 into 1, since a flex of 0 would make both
  // halves vanish.
  const {style} = useThemedStyleAdapter(createStyles, {weight: height || 1, colorLine, colorSeparator});

  return (
    <View style={[style.row, customContainerStyles]} testID={testId}>
      <View style={style.line} />
      <View>{!isVisibleSeparator && <Typography textStyle={style.text}>{separator}</Typography>}</View>
      <View style={style.line} />
    </View>
  );
}

interface StyleValues {
  weight: number;
  colorLine?: string;
  colorSeparator?: string;
}

function createStyles({colors, weight, colorLine, colorSeparator}: TallimoTheme & StyleValues) {
  const {gray_400, gray_800} = colors.neutrals;

  // The thickness is fixed at 1, and the `height` property arrives here as `weight`, a flex share.
  // `CardDetails` passes 0.5, so its two halves add up to 1 and fill the row.
  return StyleSheet.create({
    row: {width: '100%', flexDirection: 'row', alignItems: 'center'},
    line: {flex: weight, height: 1, opacity: 0.7, backgroundColor: colorLine ?? gray_400},
    text: {width: 50, opacity: 0.8, fontWeight: 'bold', textAlign: 'center', color: colorSeparator ?? gray_800},
  });
}
