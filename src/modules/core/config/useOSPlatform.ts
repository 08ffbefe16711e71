import {device} from '@/platform/device';

/** Neither is true in the browser. */
export const useOSPlatform = () => ({
  isAndroid: device.platformName === 'android',
  isIOS: device.platformName === 'ios',
});
