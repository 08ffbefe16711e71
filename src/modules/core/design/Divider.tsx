import {resPx, useTheme} from 'native-ui-kit';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

interface DividerProps {
  height?: number;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A thin line between rows. */
export function Divider({height = 0.5, color, containerStyle, testID = 'divider'}: DividerProps) {
  const {gray_400} = useTheme().theme.colors.neutrals;
  const line = {
    // Half a unit rounds to nothing on small phones.
    height: Math.max(resPx(height), StyleSheet.hairlineWidth),
    backgroundColor: color ?? gray_400,
  };

  return <View testID={testID} style={[line, containerStyle]} />;
}
