import {PixelRatio} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';
import {encodeQR} from './encodeQR';

const DARK = '#1A2732';
/** Light squares around the code, without which readers miss it on a dark ground. */
const QUIET_ZONE = 4;

interface QRCodeProps {
  value: string;
  size: number;
}

export function QRCode({value, size}: QRCodeProps) {
  const {path, side} = encodeQR(value);
  // Squares of whole pixels have sharp edges; what is left over goes to the margins.
  const density = PixelRatio.get();
  const square = Math.floor((size * density) / (side + 2 * QUIET_ZONE)) / density;
  const margin = PixelRatio.roundToNearestPixel((size - side * square) / 2);

  return (
    <Svg role="img" aria-label={value} width={size} height={size}>
      <Rect width={size} height={size} fill="#FFFFFF" />
      <Path d={path} fill={DARK} transform={`translate(${margin} ${margin}) scale(${square})`} />
    </Svg>
  );
}
