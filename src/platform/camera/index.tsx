import {CameraView as ExpoCameraView, type BarcodeScanningResult} from 'expo-camera';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Camera, CameraViewProps} from './types';

function CameraView({onCodeScanned, onUnavailable, style}: CameraViewProps) {
  const view = useRef<View>(null);

  const report = ({data, bounds: {origin, size}}: BarcodeScanningResult) =>
    view.current?.measureInWindow((left, top) =>
      onCodeScanned([{value: data, frame: {x: left + origin.x, y: top + origin.y, ...size}}]),
    );

  return (
    <View ref={view} style={style}>
      <ExpoCameraView
        style={StyleSheet.absoluteFill}
        facing="back"
        barcodeScannerSettings={{barcodeTypes: ['upc_a', 'ean13']}}
        onBarcodeScanned={report}
        onMountError={onUnavailable}
      />
    </View>
  );
}

export const camera: Camera = {
  isOptional: false,
  hasBackCamera: async () => true,
  View: CameraView,
};
