import type {RefObject} from 'react';
import type {View} from 'react-native';

export interface ViewCapture {
  /** Draws the view into a PNG file and gives its address, ready for `fileSharing` and `photos`. */
  capture(view: RefObject<View | null>): Promise<string>;
}
