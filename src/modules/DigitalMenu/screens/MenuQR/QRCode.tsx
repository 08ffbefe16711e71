import Svg, {Path, Rect} from 'react-native-svg';
import {encodeQR} from './encodeQR';

const DARK = '#1A2732';
/** Light squares around the code, without which readers miss it on a dark ground. */
const QUIET_ZONE = 5;

interface QRCodeProps {
  value: string;
  size: number;
}

export function QRCode({value, size}: QRCodeProps) {
  const {path, side} = encodeQR(value);
  const fullSide = side + 2 * QUIET_ZONE;

  return (
    <Svg
      role="img"
      aria-label={value}
      width={size}
      height={size}
      viewBox={`${-QUIET_ZONE} ${-QUIET_ZONE} ${fullSide} ${fullSide}`}
    >
      <Rect x={-QUIET_ZONE} y={-QUIET_ZONE} width={fullSide} height={fullSide} fill="#FFFFFF" />
      <Path d={path} fill={DARK} />
    </Svg>
  );
}
