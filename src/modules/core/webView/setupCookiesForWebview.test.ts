import {identity} from '@/platform/identity';
import {webCookies} from '@/platform/webCookies';
import {setupCookiesForWebview} from './setupCookiesForWebview';

const PAGE = 'https://app.tallimo.example';
const MINUTE = 60_000;

const createToken = (minutesLeft: number) =>
  `head.${btoa(JSON.stringify({exp: (Date.now() + minutesLeft * MINUTE) / 1000}))}.signature`;
const toCookie = (accessToken: string) => encodeURI(JSON.stringify({accessToken}));

const lasting = createToken(50);
const renewed = createToken(60);
const ending = createToken(5);

const getToken = jest.spyOn(identity, 'getToken');

it.each([
  {stored: toCookie(lasting), isKept: true},
  {stored: toCookie('of somebody else'), isKept: false},
  {stored: '%not a cookie of ours', isKept: false},
])('signs the user in over the cookie $stored', async ({stored, isKept}) => {
  getToken.mockResolvedValue(lasting);
  await webCookies.set(PAGE, 'USER_TOKEN', stored);
  await webCookies.set(PAGE, 'CART', 'tea');

  expect(await setupCookiesForWebview(PAGE)).toBe(toCookie(lasting));
  expect(await webCookies.get(PAGE)).toEqual({USER_TOKEN: toCookie(lasting), ...(isKept && {CART: 'tea'})});
});

it.each([
  {connection: 'a connection', renewal: async () => renewed, used: renewed},
  {connection: 'no connection', renewal: () => Promise.reject(new Error('offline')), used: ending},
])('renews a token that ends soon, with $connection', async ({renewal, used}) => {
  getToken.mockImplementation(async (force) => (force ? renewal() : ending));
  await setupCookiesForWebview(PAGE);
  expect(await webCookies.get(PAGE)).toMatchObject({USER_TOKEN: toCookie(used)});
});
