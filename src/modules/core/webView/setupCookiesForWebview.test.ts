import {identity} from '@/platform/identity';
import {webCookies} from '@/platform/webCookies';
import {setupCookiesForWebview} from './setupCookiesForWebview';

jest.mock('@/platform/identity', () => ({identity: {getToken: jest.fn()}}));
jest.mock('@/platform/webCookies', () => ({
  webCookies: {get: jest.fn(), set: jest.fn(), clearAll: jest.fn()},
}));

const PAGE = 'https://app.tallimo.example';
const MINUTE = 60_000;

const createToken = (minutesLeft: number) =>
  `head.${btoa(JSON.stringify({exp: (Date.now() + minutesLeft * MINUTE) / 1000}))}.signature`;
const toCookie = (accessToken: string) => encodeURI(JSON.stringify({accessToken}));

const lasting = createToken(50);
const renewed = createToken(60);
const ending = createToken(5);

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(webCookies.get).mockResolvedValue({});
});

it.each([
  {stored: toCookie(lasting), clears: 0},
  {stored: toCookie('of somebody else'), clears: 1},
  {stored: '%not a cookie of ours', clears: 1},
])('signs the user in over the cookie $stored', async ({stored, clears}) => {
  jest.mocked(identity.getToken).mockResolvedValue(lasting);
  jest.mocked(webCookies.get).mockResolvedValue({USER_TOKEN: stored});
  await setupCookiesForWebview(PAGE);

  expect(webCookies.clearAll).toHaveBeenCalledTimes(clears);
  expect(webCookies.set).toHaveBeenCalledWith(PAGE, 'USER_TOKEN', toCookie(lasting));
});

it.each([
  {connection: 'a connection', renewal: async () => renewed, used: renewed},
  {connection: 'no connection', renewal: () => Promise.reject(new Error('offline')), used: ending},
])('renews a token that ends soon, with $connection', async ({renewal, used}) => {
  jest.mocked(identity.getToken).mockImplementation(async (force) => (force ? renewal() : ending));
  await setupCookiesForWebview(PAGE);
  expect(webCookies.set).toHaveBeenCalledWith(PAGE, 'USER_TOKEN', toCookie(used));
});
