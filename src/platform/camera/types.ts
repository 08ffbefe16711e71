import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export type BarcodeType = 'upc-a' | 'ean-13';

export interface ScannedCode {
  value: string;
  /** Where the code stands in the view, when the device tells. */
  frame?: {x: number; y: number; width: number; height: number};
}

export interface CameraViewProps {
  codeTypes: BarcodeType[];
  /** Called again and again while a code stays in view. */
  onCodeScanned: (codes: ScannedCode[]) => void;
  style?: StyleProp<ViewStyle>;
}

export interface Camera {
  hasBackCamera(): Promise<boolean>;
  /** The picture of the back camera; it runs while mounted. Ask for the "camera" permission first. */
  View: ComponentType<CameraViewProps>;
}
