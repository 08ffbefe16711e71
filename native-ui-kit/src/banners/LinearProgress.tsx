/*
 * Draws a progress bar as a coloured View inside a grey track, with an optional text above it. The
 * width of the fill is worked out from `currentValue` and `maxValue` unless the caller gives one
 * outright.
 */
import {StyleSheet, View, type DimensionValue, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';

interface LinearProgressProps {
  currentValue?: number;
  maxValue?: number;
  /**
   * Replaces the computed width of the fill only; screen readers are still told `currentValue` and
   * `maxValue`.
   */
  customPercentage?: DimensionValue;
  text?: string;
  /**
   * Hides just the drawn text: `text` still names the bar for screen readers.
   */
  showTextProgress?: boolean;
  variant?: TypographyProps['variant'];
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LinearProgress({
  currentValue = 0,
  maxValue = 0,
  customPercentage,
  text,
  showTextProgress = true,
  variant = 'xs',
  textStyle,
  containerStyle,
  testID,
}: LinearProgressProps) {
  const {style} = useThemedStyleAdapter(linearProgressStyle);
  // 3 of 4 gives 75 and so a width of '75%'. A `maxValue` of 0, the default, gives 0 and an empty
  // bar, where the division would yield NaN or Infinity.
  const percentage = maxValue ? (currentValue / maxValue) * 100 : 0;

  return (
    <View
      role="progressbar"
      aria-label={text ?? getSpokenLabel('progress')}
      aria-valuemin={0}
      aria-valuemax={maxValue}
      aria-valuenow={currentValue}
      style={containerStyle}
      testID={testID}
    >
      {showTextProgress && (
        <Typography variant={variant} fontFamily={FontTypes.Regular} textStyle={[style.text, textStyle]}>
          {text}
        </Typography>
      )}
      <View style={style.track}>
        <View style={[style.fill, {width: customPercentage ?? `${percentage}%`}]} />
      </View>
    </View>
  );
}

function linearProgressStyle({colors, corners}: TallimoTheme) {
  // Shared by track and fill, so that a change of thickness or rounding reaches both and the fill
  // keeps covering the full height of the track.
  const bar = {height: resPx(5), borderRadius: corners.l};

  return StyleSheet.create({
    text: {color: colors.neutrals.gray_800},
    track: {...bar, width: '100%', marginTop: resPx(6), backgroundColor: colors.neutrals.gray_400},
    fill: {...bar, backgroundColor: colors.semantic.success.success_500},
  });
}
