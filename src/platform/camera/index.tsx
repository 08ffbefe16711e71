import {CameraView} from 'expo-camera';
import type {BarcodeType, Camera} from './types';

const nativeTypes: Record<BarcodeType, 'upc_a' | 'ean13'> = {'upc-a': 'upc_a', 'ean-13': 'ean13'};

export const camera: Camera = {
  hasBackCamera: async () => true,
  View: ({codeTypes, onCodeScanned, style}) => (
    <CameraView
      style={style}
      facing="back"
      barcodeScannerSettings={{barcodeTypes: codeTypes.map((type) => nativeTypes[type])}}
      onBarcodeScanned={({data, bounds: {origin, size}}) =>
        onCodeScanned([{value: data, frame: {...origin, ...size}}])
      }
    />
  ),
};
