import {StyleSheet} from 'react-native';
import Svg, {Defs, Mask, Rect} from 'react-native-svg';

const scanWindow = {x: '20%', y: '38%', width: '60%', height: '24%', rx: 15};

/** Darkens the camera's picture around the place for the code. */
export const ScanOverlay = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none">
    <Defs>
      <Mask id="scan-window">
        <Rect width="100%" height="100%" fill="white" />
        <Rect {...scanWindow} fill="black" />
      </Mask>
    </Defs>
    <Rect width="100%" height="100%" fill="black" opacity={0.6} mask="url(#scan-window)" />
    <Rect {...scanWindow} fill="none" stroke="white" strokeWidth={2} strokeDasharray="8 4" />
  </Svg>
);
