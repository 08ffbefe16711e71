import {buildConfiguration} from '../buildConfiguration';
import {inTime} from '../shared/inTime';

const {IDENTITY_URL, IDENTITY_API_KEY} = buildConfiguration;

const TIMEOUT = 60_000;

/** The service's own names of failures that the app tells apart. */
const FAILURES: Record<string, string> = {
  INVALID_CUSTOM_TOKEN: 'auth/invalid-custom-token',
  INVALID_IDP_RESPONSE: 'auth/invalid-credential',
  INVALID_ID_TOKEN: 'auth/invalid-user-token',
  INVALID_REFRESH_TOKEN: 'auth/user-token-expired',
  TOO_MANY_ATTEMPTS_TRY_LATER: 'auth/too-many-requests',
  USER_DISABLED: 'auth/user-disabled',
  USER_NOT_FOUND: 'auth/user-token-expired',
};

export const getCode = (error: unknown) => (error as {code?: string} | undefined)?.code;

const failWith = (code: string): never => {
  throw Object.assign(new Error(code), {code});
};

async function ask<Answer>(path: string, options: RequestInit): Promise<Answer> {
  const address = `${IDENTITY_URL}/${path}?key=${IDENTITY_API_KEY}`;
  const asking = fetch(address, {method: 'POST', ...options}).then(async (answer) => ({
    ok: answer.ok,
    // A line that broke within a good answer would otherwise leave tokens out, and end the session.
    body: await answer.json().catch((error) => (answer.ok ? Promise.reject(error) : {})),
  }));
  const {ok, body} = await inTime(asking, TIMEOUT).catch(() => failWith('auth/network-request-failed'));
  return ok ? body : failWith(FAILURES[body.error?.message] ?? 'auth/internal-error');
}

/** An operation on accounts, such as "lookup". */
export const askAccounts = <Answer>(operation: string, body: object, options?: RequestInit) =>
  ask<Answer>(`identitytoolkit.googleapis.com/v1/accounts:${operation}`, {
    ...options,
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({...body, returnSecureToken: true}),
  });

export const askForToken = (renewalToken: string) =>
  ask<{id_token: string; refresh_token: string}>('securetoken.googleapis.com/v1/token', {
    body: new URLSearchParams({grant_type: 'refresh_token', refresh_token: renewalToken}),
  });

/** Makes a renewal token void. The page may be closed meanwhile, and without a connection it goes without. */
export const withdrawToken = (refreshToken: string) =>
  askAccounts('signOut', {refreshToken}, {keepalive: true}).catch(() => {});
