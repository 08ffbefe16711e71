/*
 * Shows a message either as Android's own notice or as the app's toast. The notice needs both
 * Android and nativeAndroidToastOptions; otherwise the message becomes the title of a toast.
 */
import {notices} from '@/platform/notices';
import type {NoticeOptions} from '@/platform/notices/types';
import {useOSPlatform} from '../config/useOSPlatform';
import {useToast, type ToastType} from './useToast';

interface AdaptedToast {
  message: string;
  /** With these, Android shows its own notice in place of the app's toast. */
  nativeAndroidToastOptions?: {duration: NoticeOptions['length']; gravity?: NoticeOptions['position']};
  customToastType?: Exclude<ToastType, 'success'> | 'done';
}

export function useToastAdapter() {
  const {isAndroid} = useOSPlatform();
  const toast = useToast();

  return {
    showToast({message, nativeAndroidToastOptions: options, customToastType = 'info'}: AdaptedToast) {
      if (isAndroid && options) {
        notices.show(message, {length: options.duration, position: options.gravity});
      } else {
        // The fixed 3000 ms replace the time that useToast would work out from the length of the
        // text.
        toast.showToast({title: message, duration: 3000, type: customToastType === 'done' ? 'info' : customToastType});
      }
    },
  };
}
