import {Image} from 'react-native';
import {imageMap} from '../images/imageMap';

let hasStarted = false;

/** A browser loads pictures when they are first shown, and these are shown when nothing loads any more. */
export function preloadStatePictures() {
  if (hasStarted) return;
  hasStarted = true;
  for (const {uri} of [imageMap.core.wifiOff, imageMap.core.error]) Image.prefetch(uri).catch(() => {});
}
