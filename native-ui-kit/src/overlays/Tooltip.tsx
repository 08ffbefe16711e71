import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {colors} from '../theme/colors';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';
import {AnchoredBubble, type AnchoredBubbleProps} from './AnchoredBubble';

interface TooltipProps extends AnchoredBubbleProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelWidth?: number;
  tooltipColor?: string;
  tooltipBackground?: string;
  parentWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Tooltip({
  label,
  labelStyle,
  labelWidth,
  tooltipColor = colors.neutrals.white,
  tooltipBackground = colors.secondary.secondary_700,
  contentStyle,
  parentWrapperStyle,
  testID = 'tooltip-test-id',
  ...bubbleProps
}: TooltipProps) {
  const {style} = useThemedStyleAdapter(styleTooltip, {labelWidth, tooltipColor, tooltipBackground});

  return (
    <View style={parentWrapperStyle} testID={testID}>
      <AnchoredBubble
        content={<Typography textStyle={[style.text, labelStyle]}>{label}</Typography>}
        {...bubbleProps}
        contentStyle={[style.bubble, contentStyle]}
      />
    </View>
  );
}

interface StyleValues {
  labelWidth?: number;
  tooltipColor: string;
  tooltipBackground: string;
}

const styleTooltip = ({labelWidth, tooltipColor, tooltipBackground}: StyleValues) =>
  StyleSheet.create({
    bubble: {backgroundColor: tooltipBackground},
    text: {width: labelWidth, color: tooltipColor},
  });
