/*
 * Lets the user choose a picture through a file input that is never put into the page, then
 * redraws it on a canvas of the size from `fitSize`. The result is a new picture behind an object
 * URL, which this page can read until it is closed or the URL is revoked.
 */
import {readFile, saveFile} from '../files/browserFiles';
import {fitSize} from './fitSize';
import type {Photos, PhotoSize} from './types';

/** With `capture` a phone's browser opens the camera instead of its pictures. */
const chooseFile = (capture?: 'environment') =>
  new Promise<File | undefined>((resolve) => {
    const input = Object.assign(document.createElement('input'), {type: 'file', accept: 'image/*'});
    if (capture) input.capture = capture;
    input.onchange = () => resolve(input.files?.[0]);
    // Without this the promise would stay open for good when the user closes the dialog.
    input.oncancel = () => resolve(undefined);
    input.click();
  });

async function toPhoto(file: File | undefined, size: PhotoSize) {
  if (!file) return null;
  const picture = await createImageBitmap(file);
  const canvas = Object.assign(document.createElement('canvas'), fitSize(picture, size));
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);

  // A WebP, for example, comes out as a JPEG. The quality of 0.9 has no effect on a PNG.
  const type = file.type === 'image/png' ? 'image/png' : 'image/jpeg';
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.9));
  return content && {uri: URL.createObjectURL(content), type, fileName: file.name};
}

export const photos: Photos = {
  pick: async (size) => toPhoto(await chooseFile(), size),
  take: async (size) => toPhoto(await chooseFile('environment'), size),
  saveToGallery: async (uri) => saveFile(await readFile(uri), `tallimo-${Date.now()}.png`),
};
