/*
 * Gets a picture from the library or the camera and saves pictures to the gallery. Both sources
 * end in `toPhoto`, which scales the picture with `fitSize` and writes a new file, so callers
 * never get the original's address.
 */
import {manipulateAsync, SaveFormat} from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerResult,
} from 'expo-image-picker';
import {Asset, requestPermissionsAsync} from 'expo-media-library';
import {fitSize} from './fitSize';
import type {Photo, Photos, PhotoSize} from './types';

async function toPhoto({assets}: ImagePickerResult, size: PhotoSize): Promise<Photo | null> {
  // A cancelled picker has null for `assets`; the empty list then leaves `picture` undefined.
  const [picture] = assets ?? [];
  if (!picture) return null;

  // Only a PNG stays one. Everything else, even a picture of unknown type, becomes a JPEG, and
  // `type` names what was written.
  const isPng = picture.mimeType === 'image/png';
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  const {uri} = await manipulateAsync(picture.uri, [{resize: fitSize(picture, size)}], {format, compress: 0.9});
  return {uri, type: isPng ? 'image/png' : 'image/jpeg', fileName: picture.fileName ?? ''};
}

export const photos: Photos = {
  pick: async (size) => toPhoto(await launchImageLibraryAsync({mediaTypes: ['images']}), size),
  async take(size) {
    const {granted} = await requestCameraPermissionsAsync();
    return granted ? toPhoto(await launchCameraAsync({mediaTypes: ['images']}), size) : null;
  },
  async saveToGallery(uri) {
    await requestPermissionsAsync(true);
    await Asset.create(uri);
  },
};
