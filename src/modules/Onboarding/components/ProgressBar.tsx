/*
 * Wraps the kit's linear bar in a view that callers can place with `containerStyle`; the bar's
 * test id is derived from the view's, so `x` gives `x-progressBar`.
 */
import {LinearProgress} from 'native-ui-kit';
import {View, type StyleProp, type ViewStyle} from 'react-native';

interface ProgressBarProps {
  step: number;
  maxSteps: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** How many of the steps or tasks are done. */
export const ProgressBar = ({step, maxSteps, containerStyle, testID = 'step-screen-progressBar'}: ProgressBarProps) => (
  <View style={containerStyle} testID={testID}>
    <LinearProgress currentValue={step} maxValue={maxSteps} showTextProgress={false} testID={`${testID}-progressBar`} />
  </View>
);
