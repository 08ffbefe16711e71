import {getENV} from '@/modules/core/config/env';

const {WEB_APP_HOSTS, WEB_APP_URL, WEB_APP_URL_BR} = getENV();

export const getWebUrlByLocale = (locale?: string) => (locale === 'pt-BR' ? WEB_APP_URL_BR : WEB_APP_URL);

/** Only pages of these hosts are shown, and may ask the app for something. */
export const allowedHosts = [
  ...[WEB_APP_URL, WEB_APP_URL_BR].filter(Boolean).map((address) => new URL(address).host),
  ...WEB_APP_HOSTS.split(',').filter(Boolean),
];

export function isAllowedPage(address: string) {
  try {
    return allowedHosts.includes(new URL(address).host);
  } catch {
    return false;
  }
}
