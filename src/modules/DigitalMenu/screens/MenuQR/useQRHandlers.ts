import {useRef} from 'react';
import type {View} from 'react-native';
import {shareContent} from '@/modules/core/design/shareContent';
import {useMenuAction} from '@/modules/DigitalMenu/hooks/useMenuAction';
import {sendMenuEvent} from '@/modules/DigitalMenu/utils/sendMenuEvent';
import {photos} from '@/platform/photos';
import {viewCapture} from '@/platform/viewCapture';

export function useQRHandlers() {
  const viewShotRef = useRef<View>(null);
  const {run, isBusy} = useMenuAction();

  const download = async () => {
    await photos.saveToGallery(await viewCapture.capture(viewShotRef));
    sendMenuEvent('digital_menu_qr_downloaded');
  };
  const share = async () => {
    await shareContent({url: await viewCapture.capture(viewShotRef)});
    sendMenuEvent('digital_menu_shared_successful', {method: 'QR'});
  };

  return {viewShotRef, isLoading: isBusy, actions: {download: () => run(download), share: () => run(share)}};
}
