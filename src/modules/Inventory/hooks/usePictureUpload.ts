import {useRef} from 'react';
import type {Picture} from '@/modules/core/forms/ImageSelector/useImagePicker';
import type {WriteSteps} from '@/modules/core/query/writeSteps';
import {apiAssetsRepository} from '@/modules/Inventory/repositories/apiAssetsRepository';

/**
 * Uploads a picture and gives its address, or nothing. What it belongs to is saved without it, too, so a failure counts
 * as an answer, and holds for one press only.
 */
export function usePictureUpload() {
  const failures = useRef(0);

  return (picture: Picture, steps: WriteSteps) =>
    steps.for({picture, failures: failures.current}).update('picture', async (key) => {
      try {
        return await apiAssetsRepository.saveAsset(picture, key);
      } catch {
        failures.current += 1;
        return undefined;
      }
    });
}
