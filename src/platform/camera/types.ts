import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface ScannedCode {
  /** The digits as they are printed: 12 of a UPC-A, 13 of an EAN-13. */
  value: string;
  /** Where the code stands in the app's window, when the device tells. */
  frame?: {x: number; y: number; width: number; height: number};
}

export interface CameraViewProps {
  /** Called again and again while a UPC-A or EAN-13 code stays in view. */
  onCodeScanned: (codes: ScannedCode[]) => void;
  /** The camera can't be had after all: another app holds it, say. */
  onUnavailable: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface Camera {
  /** Computers often have none, or one that can't read a code held before it, so there codes are typed as well. */
  isOptional: boolean;
  hasBackCamera(): Promise<boolean>;
  /** The picture of the back camera; it runs while mounted. Ask for the "camera" permission first. */
  View: ComponentType<CameraViewProps>;
}
