/*
 * Draws a purple mark on a lighter disc that fills a canvas of 24 by 24.
 */
import {Canvas, type DrawingProps} from 'native-ui-kit/icons/Canvas';
import {colors} from 'native-ui-kit/theme/colors';
import {Circle, Path} from 'react-native-svg';

export const MARK = 'M6 7h12M12 7v10.5M8.5 11.5v2.5M15.5 10v4';

/** Stands in for the picture of a user who has none. */
export function TallimoPink({fill: _fill, color: _color, size: _size, ...canvasProps}: DrawingProps) {
  // `fill`, `color` and `size` are taken out of the props, so that the caller cannot recolour the
  // picture or pass another `size` on.
  return (
    <Canvas {...canvasProps} size={[24, 24]} canvas={[24, 24]}>
      <Circle cx={12} cy={12} r={12} fill={colors.purple[100]} />
      <Path d={MARK} fill="none" stroke={colors.purple[500]} strokeWidth={2} strokeLinecap="round" />
    </Canvas>
  );
}
