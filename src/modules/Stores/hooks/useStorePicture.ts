import {usePictureUpload} from '@/modules/core/forms/ImageSelector/usePictureUpload';
import type {WriteSteps} from '@/modules/core/writes/writeSteps';
import type {StoreFormValues} from '@/modules/Stores/components/StoreForm/storeSchema';

/** Uploads the picture of a store's form, unless it is the one that is stored. */
export function useStorePicture(storedUrl?: string | null) {
  const uploadPicture = usePictureUpload();

  return async ({image}: StoreFormValues, steps: WriteSteps) => {
    const newPicture = image?.uri && image.uri !== storedUrl ? image : undefined;
    const imageUrl = newPicture && (await uploadPicture(newPicture, steps)).url;
    // Without an address the stored one stays.
    return {imageUrl, isPictureMissing: Boolean(newPicture && !imageUrl)};
  };
}
