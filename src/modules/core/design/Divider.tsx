import {resPx, useTheme} from 'native-ui-kit/theme';
import {View, type StyleProp, type ViewStyle} from 'react-native';

interface DividerProps {
  height?: number;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A thin line between rows. */
export function Divider({height = 0.5, color, containerStyle, testID = 'divider'}: DividerProps) {
  const {gray_400} = useTheme().theme.colors.neutrals;

  return (
    <View testID={testID} style={[{height: resPx(height), backgroundColor: color ?? gray_400}, containerStyle]} />
  );
}
