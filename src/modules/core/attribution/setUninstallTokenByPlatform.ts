import {attribution} from '@/platform/attribution';
import {device} from '@/platform/device';
import {pushMessages} from '@/platform/pushMessages';

/** Lets the attribution service notice when the app is removed. */
export async function setUninstallTokenByPlatform() {
  const token = await (device.platformName === 'ios' ? pushMessages.getAppleToken() : pushMessages.getToken());
  attribution.setUninstallToken(token ?? '');
}
