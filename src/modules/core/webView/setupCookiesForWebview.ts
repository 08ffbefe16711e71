import {Auth} from '@/modules/core/session/Auth';
import {webCookies} from '@/platform/webCookies';

const COOKIE = 'USER_TOKEN';
const SHORTEST_REST = 10 * 60 * 1000;

/** Signs the user in on the pages at an address. Gives what stands in the cookie now. */
export async function setupCookiesForWebview(url: string) {
  const accessToken = await getLastingToken();
  if (!accessToken) throw new Error('Nobody is signed in');

  const cookies = await webCookies.get(url);
  if (readAccessToken(cookies[COOKIE]) !== accessToken) await webCookies.clearAll();

  const value = encodeURI(JSON.stringify({accessToken}));
  await webCookies.set(url, COOKIE, value);
  return value;
}

/** The account keeps its token to the last minute, which is too late for a page that stays open. */
async function getLastingToken() {
  const token = await Auth.getToken();
  if (!token || readEnd(token) - Date.now() > SHORTEST_REST) return token;
  return Auth.getToken(true).catch(() => token);
}

function readEnd(token: string) {
  const [, content = ''] = token.split('.');
  return JSON.parse(atob(content.replaceAll('-', '+').replaceAll('_', '/'))).exp * 1000;
}

function readAccessToken(cookie = '') {
  try {
    return JSON.parse(decodeURIComponent(cookie)).accessToken;
  } catch {
    return undefined;
  }
}
