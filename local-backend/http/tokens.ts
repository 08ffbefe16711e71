import {randomUUID} from 'node:crypto';
import {sign, verify} from 'hono/jwt';

export interface Account {
  uid: string;
  provider: string;
  phoneNumber: string | null;
  email: string | null;
  displayName: string | null;
  photoUrl: string | null;
  disabled: number;
  createdAt: number;
  lastLoginAt: number;
}

/** A ticket is good for one action on a store's money. */
type Purpose = 'id' | 'renewal' | 'custom' | 'social' | 'ticket';

const HOUR = 3_600;
const YEAR = 365 * 24 * HOUR;
const lifetimes: Record<Purpose, number> = {id: HOUR, renewal: YEAR, custom: HOUR, social: HOUR, ticket: HOUR};

/** Every token says what it is for, so that none passes for another. */
export function createTokens(key: string, project: string) {
  const issue = (purpose: Purpose, claims: Record<string, unknown>) => {
    const now = Math.floor(Date.now() / 1_000);
    return sign({...claims, purpose, iat: now, exp: now + lifetimes[purpose]}, key, 'HS256');
  };

  return {
    issue,
    /** Null for a token that is foreign, run out or made for something else. */
    async read(purpose: Purpose, token: string) {
      const claims = await verify(token, key, 'HS256').catch(() => null);
      return claims?.purpose === purpose ? claims : null;
    },
    /** The tokens of a new sign-in, or the next ones of the session that it started. */
    async issueSession(account: Account, session: unknown = randomUUID()) {
      const {uid, provider, phoneNumber, email, displayName, photoUrl} = account;
      const idToken = await issue('id', {
        iss: `https://securetoken.google.com/${project}`,
        aud: project,
        sub: uid,
        user_id: uid,
        session,
        auth_time: Math.floor(Date.now() / 1_000),
        name: displayName ?? undefined,
        picture: photoUrl ?? undefined,
        phone_number: phoneNumber ?? undefined,
        email: email ?? undefined,
        firebase: {sign_in_provider: provider},
      });
      return {idToken, refreshToken: await issue('renewal', {sub: uid, session}), expiresIn: String(HOUR)};
    },
  };
}
