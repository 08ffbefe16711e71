/*
 * Builds the address from a fake token and account, then decodes it to see what the page would
 * receive. The spies last for the whole file, so the setup before each test brings back the
 * address and the sign-in that single tests change.
 */
import {Config} from '@/modules/core/config/env';
import {identity} from '@/platform/identity';
import {buildPOSUrl} from './buildPOSUrl';

jest.spyOn(identity, 'getToken').mockResolvedValue('fresh');
const currentAccount = jest.spyOn(identity, 'currentAccount');

/**
 * Set to production because the `local` environment accepts an address without https.
 */
const setAddress = (WEB_URL_DATAPHONE: string) =>
  Config.init({env: {ENVIRONMENT: 'production', WEB_URL_DATAPHONE} as ReturnType<typeof Config.getEnv>});

const signInWith = (providerId: string) => currentAccount.mockReturnValue({providerData: [{providerId}]} as never);

/**
 * `€` is beyond the single bytes that `btoa` takes, and needs three bytes in UTF-8.
 */
const buyer = {
  user: {
    id: 'u1',
    uid: 'ana',
    first_name: 'Ana €',
    last_name: null,
    email: 'a@b.co',
    phone: '+573001234567',
    country_id: 1,
  },
  store: {id: 's1'},
  country: {id: 1, code: '+57'},
};

/**
 * Undoes the encoding from the outside in: `searchParams` resolves the percent signs, base64 gives
 * the bytes, and `toString` reads them as UTF-8.
 */
function readRecord(address: string) {
  const token = new URL(address).searchParams.get('token') ?? '';
  return JSON.parse(Buffer.from(token, 'base64').toString());
}

beforeEach(() => {
  setAddress('https://terminals.test');
  signInWith('phone');
});

it('tells the page who buys, in any alphabet', async () => {
  const address = await buildPOSUrl(buyer, {storeId: 's2', from: 'banner'});

  // No bare `+` may be left of the base64, since a query reads it as a blank.
  expect(address).toMatch(/^https:\/\/terminals\.test\/purchase-order\?token=[\w%]+$/);
  // The extra members are spread last, so `s2` wins over the store's own `s1`. The phone number
  // loses its country code: `+573001234567` becomes `3001234567`.
  expect(readRecord(address)).toEqual({
    token: 'fresh',
    uid: 'ana',
    email: 'a@b.co',
    userId: 'u1',
    storeId: 's2',
    signInMethod: 'phone',
    firstName: 'Ana €',
    lastName: null,
    phoneNumber: {countryId: 1, countryCode: '+57', number: '3001234567'},
    from: 'banner',
  });
});

it('leaves out a phone that the user lacks', async () => {
  signInWith('google.com');
  const record = readRecord(await buildPOSUrl({...buyer, user: {...buyer.user, phone: undefined}}));

  // An undefined phone makes `phoneNumber` undefined, and JSON leaves such members out.
  expect(record.signInMethod).toBe('google');
  expect(record).not.toHaveProperty('phoneNumber');
});

it('hands the token neither to an open address nor out of an ended session', async () => {
  setAddress('http://terminals.test');
  await expect(buildPOSUrl(buyer)).rejects.toThrow('secure');

  setAddress('https://terminals.test');
  currentAccount.mockReturnValue(null);
  await expect(buildPOSUrl(buyer)).rejects.toThrow();
});
