import type {ComponentProps, ReactNode} from 'react';
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native';
import Svg from 'react-native-svg';

export interface DrawingProps {
  fill?: string;
  color?: string;
  width?: number | string;
  height?: number | string;
  size?: number;
  viewBox?: string;
  style?: StyleProp<ViewStyle>;
  transform?: ViewStyle['transform'];
  disabled?: boolean;
  testID?: string;
  onPress?: (event: GestureResponderEvent) => void;
}

/** The surface of a drawing. The package's own types for the browser take no plain styles. */
export function Canvas(props: DrawingProps & {children: ReactNode}) {
  return <Svg {...(props as ComponentProps<typeof Svg>)} />;
}
