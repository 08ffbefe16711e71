/*
 * Draws a barcode between four corner strokes on a canvas of 35 by 35, which the SVG scales to the
 * asked width and height.
 */
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import Svg, {Path} from 'react-native-svg';

const CORNERS =
  'M1.4 9.4V3.4a2 2 0 0 1 2-2h6M25.6 1.4h6a2 2 0 0 1 2 2v6M33.6 25.6v6a2 2 0 0 1-2 2h-6M9.4 33.6h-6a2 2 0 0 1-2-2v-6';

const [WIDE, MIDDLE, NARROW] = [2.7, 1.64, 0.82];
/**
 * Left edge and width of each bar; top and height are the same for all. `[5.38, WIDE]` becomes
 * `M5.38 5.43h2.7v24.19h-2.7z`.
 */
const BARS = [
  [5.38, WIDE],
  [9.85, MIDDLE],
  [12.51, NARROW],
  [14.12, WIDE],
  [18.59, MIDDLE],
  [21.25, NARROW],
  [22.86, WIDE],
  [26.15, MIDDLE],
  [28.81, NARROW],
];

export default function Barcode({fill = 'black', width = 22.5, height = 22.5}: DrawingProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 35 35" fill="none">
      <Path d={CORNERS} stroke={fill} strokeWidth={2.74} strokeLinecap="round" />
      <Path d={BARS.map(([x, width]) => `M${x} 5.43h${width}v24.19h-${width}z`).join('')} fill={fill} />
    </Svg>
  );
}
