import {device} from '@/platform/device';
import {pushMessages} from '@/platform/pushMessages';
import {TrackingModule} from './TrackingModule';

/** Lets the attribution service notice when the app is removed. */
export async function setUninstallTokenByPlatform() {
  const token = await (device.platformName === 'ios' ? pushMessages.getAppleToken() : pushMessages.getToken());
  TrackingModule.Tracking?.Singular.setUninstallToken(token ?? '');
}
