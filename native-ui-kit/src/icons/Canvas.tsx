import type {ComponentProps, ReactNode} from 'react';
import {Platform, type GestureResponderEvent, type StyleProp, type ViewStyle} from 'react-native';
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

interface CanvasProps extends Omit<DrawingProps, 'size'> {
  /** Width and height the drawing has when its caller gives none. */
  size: [width: number, height: number];
  /** The space the shapes are drawn in; without it they keep their size whatever the drawing's box. */
  canvas?: [width: number, height: number] | null;
  children: ReactNode;
}

// Screen readers in browsers would call each icon a picture without a name.
const isBrowser = Platform.OS === 'web';

// A browser would squeeze the icon beside a long text.
const KEEPS_SIZE = {flexShrink: 0};

export function Canvas({size, canvas, width = size[0], height = size[1], viewBox, style, ...svgProps}: CanvasProps) {
  const shownViewBox = viewBox ?? (canvas ? `0 0 ${canvas.join(' ')}` : undefined);

  // The package's own types for the browser take no plain styles.
  return (
    <Svg
      {...(svgProps as ComponentProps<typeof Svg>)}
      width={width}
      height={height}
      viewBox={shownViewBox}
      style={[KEEPS_SIZE, style]}
      {...(isBrowser && {'aria-hidden': !svgProps.onPress})}
    />
  );
}
