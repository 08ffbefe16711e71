import {Image} from 'react-native';
import {whenIdle} from '@/platform/shared/whenIdle';
import {imageMap} from '../images/imageMap';

let hasStarted = false;

/** A browser loads pictures when they are first shown, and these are shown when nothing loads any more. */
export function preloadStatePictures() {
  if (hasStarted) return;
  hasStarted = true;
  whenIdle(() => {
    const {wifiOff, error, fallback} = imageMap.core;
    for (const {uri} of [wifiOff, error, fallback]) Image.prefetch(uri).catch(() => {});
  });
}
