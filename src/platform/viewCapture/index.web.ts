import type {ViewCapture} from './types';

export const viewCapture: ViewCapture = {
  async capture(view) {
    const {captureRef} = await import('react-native-view-shot');
    return captureRef(view, {format: 'png', result: 'data-uri'});
  },
};
