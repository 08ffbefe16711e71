import {getENV} from '@/modules/core/config/env';

/** Where the store's customers find its menu. */
export const getStoreMenuUrl = (urlName?: string | null) => `${getENV().DIGITAL_MENU_URL}/menu/${urlName ?? ''}`;

/** The address up to the store's part, as short as people write it. */
export function getDomainWithoutPrefix() {
  const address = getStoreMenuUrl().replace(/^https?:\/\//, '');
  const {DIGITAL_MENU_DOMAIN} = getENV();
  return address.slice(Math.max(0, address.indexOf(DIGITAL_MENU_DOMAIN)));
}
