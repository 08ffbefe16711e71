import {Platform} from 'react-native';
import {captureRef} from 'react-native-view-shot';
import {files} from '../files';
import type {ViewCapture} from './types';

export const viewCapture: ViewCapture = {
  async capture(view) {
    const path = (await captureRef(view, {format: 'png'})).replace('file://', '');
    // Android gets the picture into whichever cache has more room.
    return `file://${Platform.OS === 'android' ? await files.copyToCache(path) : path}`;
  },
};
