import {Hono} from 'hono';
import {HTTPException} from 'hono/http-exception';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {AppEnv, Backend} from '../backend';
import {isLoopbackOrigin, loopbackOnly} from '../http/loopbackOnly';
import {refuse} from '../http/refuse';
import {readBody, readQuery} from '../http/requests';
import type {Account} from '../http/tokens';
import {accountChooser} from '../pages/accountChooser';

const PROVIDERS = {'google.com': 'Google', 'apple.com': 'Apple'} as const;
const providerSchema = z.enum(['google.com', 'apple.com']);

/** The identity service's client knows its errors by these names. */
const identityError = (name: string) => refuse(400, name);

const found = (account: Account | undefined) => {
  if (!account) throw identityError('USER_NOT_FOUND');
  if (account.disabled) throw identityError('USER_DISABLED');
  return account;
};

const describe = (account: Account) => {
  const {uid, provider, phoneNumber, email, displayName, photoUrl, createdAt, lastLoginAt} = account;
  const known = {
    ...(phoneNumber && {phoneNumber}),
    ...(email && {email}),
    ...(displayName && {displayName}),
    ...(photoUrl && {photoUrl}),
  };
  return {
    localId: uid,
    ...known,
    emailVerified: Boolean(email),
    createdAt: String(createdAt),
    lastLoginAt: String(lastLoginAt),
    providerUserInfo: [{providerId: provider, rawId: phoneNumber ?? email ?? uid, ...known}],
  };
};

export const identityRoutes = new Hono<AppEnv>()
  .post('/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken', async (c) => {
    const {db, tokens} = c.var.backend;
    const {token} = await readBody(c, z.object({token: z.string()}));
    const claims = await tokens.read('custom', token);
    if (!claims) throw identityError('INVALID_CUSTOM_TOKEN');

    const account = found(findAccount(c.var.backend, claims.sub));
    db.run('UPDATE accounts SET lastLoginAt = :now WHERE uid = :uid', {now: Date.now(), uid: account.uid});
    return c.json({...(await tokens.issueSession(account)), isNewUser: false});
  })

  .post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', async (c) => {
    const {db, tokens} = c.var.backend;
    const {postBody} = await readBody(c, z.object({postBody: z.string()}));
    const credential = new URLSearchParams(postBody);
    const claims = await tokens.read('social', credential.get('id_token') ?? '');
    if (!claims || claims.provider !== credential.get('providerId')) throw identityError('INVALID_IDP_RESPONSE');

    const {provider, email, name} = claims as unknown as {provider: string; email: string; name: string};
    const byEmail = 'SELECT * FROM accounts WHERE provider = :provider AND email = :email';
    const isNewUser = !db.get(byEmail, {provider, email});
    if (isNewUser) createAccount(c.var.backend, {provider, email, displayName: name});
    const account = found(db.get<Account>(byEmail, {provider, email}));
    return c.json({
      ...(await tokens.issueSession(account)),
      ...describe(account),
      providerId: provider,
      federatedId: email,
      fullName: name,
      isNewUser,
      rawUserInfo: JSON.stringify({email, name}),
    });
  })

  .post('/identitytoolkit.googleapis.com/v1/accounts:lookup', async (c) => {
    const {account} = await readOwnAccount(c.var.backend, await readBody(c, withIdToken));
    return c.json({users: [describe(account)]});
  })

  .post('/identitytoolkit.googleapis.com/v1/accounts:update', async (c) => {
    const {db, tokens} = c.var.backend;
    const body = await readBody(
      c,
      withIdToken.extend({displayName: z.string().optional(), photoUrl: z.string().optional()}),
    );
    const {
      account: {uid},
      session,
    } = await readOwnAccount(c.var.backend, body);
    db.run(
      `UPDATE accounts SET displayName = coalesce(:displayName, displayName), photoUrl = coalesce(:photoUrl, photoUrl)
       WHERE uid = :uid`,
      {uid, displayName: body.displayName, photoUrl: body.photoUrl},
    );
    const account = found(findAccount(c.var.backend, uid));
    return c.json({...(await tokens.issueSession(account, session)), ...describe(account)});
  })

  .post('/identitytoolkit.googleapis.com/v1/accounts:delete', async (c) => {
    const {account} = await readOwnAccount(c.var.backend, await readBody(c, withIdToken));
    c.var.backend.db.run('DELETE FROM accounts WHERE uid = :uid', {uid: account.uid});
    return c.json({});
  })

  // A token that is void already needs no more ending.
  .post('/identitytoolkit.googleapis.com/v1/accounts:signOut', async (c) => {
    const {db, tokens} = c.var.backend;
    const {refreshToken} = await readBody(c, z.object({refreshToken: z.string()}));
    const claims = await tokens.read('renewal', refreshToken);
    if (claims?.session) db.run('INSERT OR IGNORE INTO endedSessions VALUES (:id)', {id: claims.session});
    return c.json({});
  })

  .post('/securetoken.googleapis.com/v1/token', async (c) => {
    const {db, tokens} = c.var.backend;
    const {refresh_token: renewalToken} = await c.req.parseBody();
    const claims = await tokens.read('renewal', String(renewalToken));
    const isEnded = db.get('SELECT id FROM endedSessions WHERE id = :session', {session: claims?.session});
    if (!claims || isEnded) throw identityError('INVALID_REFRESH_TOKEN');

    const account = found(findAccount(c.var.backend, claims.sub));
    const {idToken, refreshToken, expiresIn} = await tokens.issueSession(account, claims.session);
    return c.json({
      access_token: idToken,
      id_token: idToken,
      refresh_token: refreshToken,
      expires_in: expiresIn,
      token_type: 'Bearer',
      user_id: account.uid,
    });
  })

  // Plays the window in which Google or Apple asks for the account. It tells the page that opened it.
  .get('/identity/chooser', loopbackOnly, (c) => {
    const {provider, origin} = readQuery(
      c,
      z.object({provider: providerSchema, origin: z.string().refine(isLoopbackOrigin)}),
    );
    return c.html(accountChooser({provider, providerName: PROVIDERS[provider], origin}));
  })

  .post('/identity/chooser', loopbackOnly, async (c) => {
    const {provider, email, name} = await readBody(
      c,
      z.object({provider: providerSchema, email: z.email(), name: z.string().trim().min(1)}),
    );
    return c.json({idToken: await c.var.backend.tokens.issue('social', {provider, email, name})});
  })

  .onError((error, c) => {
    if (!(error instanceof HTTPException)) throw error;
    const {status, message} = error;
    return c.json({error: {code: status, message}, message}, status);
  });

const withIdToken = z.object({idToken: z.string()});

const findAccount = ({db}: Backend, uid: unknown) => db.get<Account>('SELECT * FROM accounts WHERE uid = :uid', {uid});

async function readOwnAccount(backend: Backend, {idToken}: {idToken: string}) {
  const claims = await backend.tokens.read('id', idToken);
  if (!claims) throw identityError('INVALID_ID_TOKEN');
  return {account: found(findAccount(backend, claims.sub)), session: claims.session};
}

type NewAccount = Pick<Account, 'provider'> & Partial<Pick<Account, 'phoneNumber' | 'email' | 'displayName'>>;

export function createAccount({db}: Pick<Backend, 'db'>, account: NewAccount) {
  const uid = randomUUID();
  db.insert('accounts', {uid, ...account, createdAt: Date.now(), lastLoginAt: Date.now()});
  return uid;
}
