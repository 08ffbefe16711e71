import type {View} from 'react-native';

/** On phones the app is as high as the window. */
export function keepInView(_view: View | null, measure: () => void) {
  measure();
}
