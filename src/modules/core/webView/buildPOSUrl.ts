import {Config} from '@/modules/core/config/env';
import {Auth} from '@/modules/core/session/Auth';
import type {SessionUser} from '@/modules/core/session/Session';
import type {Country} from '@/modules/core/tables/countries';

interface Buyer {
  user: SessionUser;
  store: {id: string};
  country: Partial<Country>;
}

// `btoa` takes single bytes only, and names have other letters too.
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/**
 * The page where the store buys a card terminal. The address lets whoever sees it act as the user,
 * so it belongs in no log, event or report.
 */
export async function buildPOSUrl({user, store, country}: Buyer, extraMembers: object = {}) {
  const {ENVIRONMENT, WEB_URL_DATAPHONE} = Config.getEnv();
  if (ENVIRONMENT !== 'local' && !WEB_URL_DATAPHONE.startsWith('https://')) {
    throw new Error('The page for card terminals needs a secure address');
  }

  const account = await Auth.getCurrentUser();
  const token = await Auth.getToken(true);
  if (!account || !token) throw new Error('Nobody is signed in');

  const buyer = {
    token,
    uid: user.uid,
    email: user.email,
    userId: user.id,
    storeId: store.id,
    signInMethod: account.providerData[0]?.providerId === 'google.com' ? 'google' : 'phone',
    firstName: user.first_name,
    lastName: user.last_name,
    phoneNumber: user.phone && {
      countryId: country.id,
      countryCode: country.code,
      number: user.phone.replace(country.code ?? '', ''),
    },
    ...extraMembers,
  };
  return `${WEB_URL_DATAPHONE}/purchase-order?token=${encodeURIComponent(toBase64(JSON.stringify(buyer)))}`;
}
