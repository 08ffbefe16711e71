import {device} from '@/platform/device';

export const setupHeadersForWebview = () => ({
  'X-App-Version': device.appVersion,
  'X-App-Os': device.platformName,
});
