import {device} from '@/platform/device';
import {getENV} from './env';

const {ENVIRONMENT, APPLE_APP_ID, ANDROID_PACKAGE} = getENV();

const byEnvironment = (name: string) => `${name}_${ENVIRONMENT}`;

// Keys of the remote configuration.
export const COUNTRIES_V2_BY_ENV = byEnvironment('countries_v2');
export const TRANSLATIONS_BY_ENV = byEnvironment('translations');
export const FAQ_TALLIMO_BY_ENV = byEnvironment('faq_tallimo');
export const FAQ_PAYMENTS_BY_ENV = byEnvironment('faq_payments');
export const MIN_APP_VERSION_BY_ENV = byEnvironment('min_app_version');
export const TALLIMO_COMMISSION_BY_ENV = byEnvironment('tallimo_commission');
export const HELP_VIDEOS_BY_ENV = byEnvironment('help_videos');
export const WORK_OFFLINE_BY_ENV = byEnvironment('work_offline');

/** Name of the hint flag that is true once the home walkthrough was shown. */
export const HOME_WALKTHROUGH_SHOWED = 'home_walkthrough_showed';

/** The app's page in the store of the phone; a browser has none. */
export const APP_URL_TO_STORE = {
  ios: `https://apps.apple.com/app/id${APPLE_APP_ID}`,
  android: `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE}`,
  web: undefined,
}[device.platformName];
