import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {colors} from '../theme/colors';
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
  return (
    <View style={parentWrapperStyle} testID={testID}>
      <AnchoredBubble
        content={
          <Typography color={tooltipColor} textStyle={[{width: labelWidth}, labelStyle]}>
            {label}
          </Typography>
        }
        {...bubbleProps}
        contentStyle={StyleSheet.compose({backgroundColor: tooltipBackground}, contentStyle)}
      />
    </View>
  );
}
