import {useRef} from 'react';
import {isRefused} from '@/modules/core/http/readStatus';
import type {WriteSteps} from '@/modules/core/writes/writeSteps';
import {apiAssetsRepository, saveImage} from './apiAssetsRepository';
import type {Picture} from './useImagePicker';

/**
 * Uploads a picture and gives its address, or tells whether it was refused. What it belongs to is saved without it,
 * too, so a failure counts as an answer, and holds for one press only.
 */
export function usePictureUpload() {
  const failures = useRef(0);

  return (picture: Picture, steps: WriteSteps) =>
    steps.for({picture, failures: failures.current}).update('picture', async (key) => {
      try {
        return {url: await saveImage(apiAssetsRepository)(picture, key), isRefused: false};
      } catch (error) {
        failures.current += 1;
        return {isRefused: isRefused(error)};
      }
    });
}
