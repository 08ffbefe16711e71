import type {StyleProp, ViewStyle} from 'react-native';

export interface PressLayerProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
