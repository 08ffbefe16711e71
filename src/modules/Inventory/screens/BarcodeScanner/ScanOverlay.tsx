import {useId} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Mask, Rect} from 'react-native-svg';

const scanWindow = {x: '20%', y: '38%', width: '60%', height: '24%', rx: 15};

/** Darkens the camera's picture around the place for the code. */
export function ScanOverlay() {
  // With one name for all, a browser would take the mask of a scanner hidden below this one, and draw none.
  const maskId = useId();

  return (
    <View aria-hidden style={styles.overlay}>
      <Svg width="100%" height="100%">
        <Mask id={maskId}>
          <Rect width="100%" height="100%" fill="white" />
          <Rect {...scanWindow} fill="black" />
        </Mask>
        <Rect width="100%" height="100%" fill="black" opacity={0.6} mask={`url(#${maskId})`} />
        <Rect {...scanWindow} fill="none" stroke="white" strokeWidth={2} strokeDasharray="8 4" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({overlay: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
