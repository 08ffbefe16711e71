import {captureRef} from 'react-native-view-shot';
import type {ViewCapture} from './types';

export const viewCapture: ViewCapture = {
  async capture(view) {
    const uri = await captureRef(view, {format: 'png'});
    return uri.startsWith('file://') ? uri : `file://${uri}`;
  },
};
