import {useTranslation} from 'react-i18next';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {photos} from '@/platform/photos';

/** A picture of the user's, or the address of one that is stored. */
export interface Picture {
  uri: string;
  type?: string;
  fileName?: string;
}

interface ImagePicker {
  onImageSelected: (picture: Picture) => void;
  /** Called once a picture was handed over. */
  confirmCallback?: () => void;
  /** The largest that a new photo gets. */
  customResolution?: {width: number; height: number};
}

const RESOLUTION = {width: 500, height: 500};

/** Gets a picture from the camera or from the phone's pictures. */
export function useImagePicker({onImageSelected, confirmCallback, customResolution = RESOLUTION}: ImagePicker) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {showToast} = useToast();
  const {onePress} = useOnePress();

  const choose = (open: () => Promise<Picture | null>) =>
    onePress(async () => {
      try {
        const picture = await open();
        if (!picture) return;
        onImageSelected(picture);
        confirmCallback?.();
      } catch {
        showToast({type: ToastType.danger, title: t('title')});
      }
    });

  return {
    handleTakePhoto: () =>
      choose(async () => {
        const {width, height} = customResolution;
        const photo = await photos.take({maxWidth: width, maxHeight: height});
        return photo && {uri: photo.uri, type: photo.type};
      }),
    handleSelectPhoto: () => choose(() => photos.pick({maxWidth: RESOLUTION.width, maxHeight: RESOLUTION.height})),
  };
}
