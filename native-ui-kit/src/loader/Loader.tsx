/*
 * Shows a turning ring as a progress indicator. A faint full circle and a quarter arc are drawn in
 * a 24 by 24 view box, `Spin` turns them together, and the outer view sets the size and carries
 * the spoken label.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';
import {colors} from '../theme/colors';
import {getSpokenLabel} from '../typography/spokenLabels';
import {Spin} from './Spin';

interface LoaderProps {
  size?: 'xl' | 'l' | 'm' | 's' | 'xs';
  /**
   * Colours both circle and arc; the circle's opacity of 0.3 keeps the arc visible against it.
   */
  color?: string;
  loaderStyles?: StyleProp<ViewStyle>;
  testId?: string;
}

export function Loader({size = 'm', color, loaderStyles, testId = 'loader-test-id'}: LoaderProps) {
  return (
    <View
      role="progressbar"
      aria-label={getSpokenLabel('loading')}
      style={[styleLoader[size], loaderStyles]}
      testID={testId}
    >
      <Spin>
        <Svg width="100%" height="100%" viewBox="0 0 24 24">
          <Circle
            cx={12}
            cy={12}
            r={9.5}
            fill="none"
            stroke={color ?? colors.neutrals.gray_400}
            strokeWidth={3}
            opacity={0.3}
          />
          <Path
            d="M12 2.5a9.5 9.5 0 0 1 9.5 9.5"
            fill="none"
            stroke={color ?? colors.secondary.secondary_500}
            strokeWidth={3}
            strokeLinecap="round"
          />
        </Svg>
      </Spin>
    </View>
  );
}

/**
 * The drawing scales with the box: at `xs` the stroke of 3 units becomes 3 × 10 / 24 = 1.25 wide.
 */
const styleLoader = StyleSheet.create({
  xl: {width: 40, height: 40},
  l: {width: 30, height: 30},
  m: {width: 20, height: 20},
  s: {width: 15, height: 15},
  xs: {width: 10, height: 10},
});
