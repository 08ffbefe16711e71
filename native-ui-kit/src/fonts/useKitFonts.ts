import {useFonts} from 'expo-font';
import {faces} from './faces';

/** Loads the font faces and says when the app can be drawn; a face that fails to load doesn't hold it up. */
export function useKitFonts() {
  const [areLoaded, error] = useFonts(faces);
  return areLoaded || error !== null;
}
