import {getENV} from '@/modules/core/config/env';
import {appState} from '@/platform/appState';
import {attribution} from '@/platform/attribution';
import {device} from '@/platform/device';
import {engagement} from '@/platform/engagement';
import {permissions} from '@/platform/permissions';
import {singularLinkCallBack} from './singularLinkCallBack';
import {Platform, TrackingModule} from './TrackingModule';

/** Starts campaign tracking, and ends it again on iPhones whose owner doesn't allow it. */
export async function initEventTracking() {
  const {SINGULAR_KEY, SINGULAR_SECRET} = getENV();
  TrackingModule.trackingInit({
    // Links of campaigns are followed in a browser as on a phone.
    platform: device.platformName === 'ios' ? Platform.IOS : Platform.ANDROID,
    singular: {
      sdk: attribution,
      apiKey: SINGULAR_KEY,
      secretKey: SINGULAR_SECRET,
      singularLinkCallBack: (link) => void singularLinkCallBack(link),
    },
  });

  const reportOpening = (appboyUserID?: string) => TrackingModule.Tracking?.Singular.event('App Open', {appboyUserID});
  engagement.getInstallTrackingId().then(reportOpening, () => reportOpening());

  if (device.platformName === 'ios' && !(await isTrackingAllowed())) attribution.stopAllTracking();
}

/** iOS shows its question only over an app that is in front. */
async function isTrackingAllowed() {
  if (appState.current() !== 'active') return false;
  const answer = await permissions.request('tracking').catch(() => 'unavailable');
  return answer === 'granted' || answer === 'limited';
}
