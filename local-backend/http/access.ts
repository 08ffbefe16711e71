import type {Context} from 'hono';
import {createMiddleware} from 'hono/factory';
import type {PERMISSIONS} from '@/modules/core/tables/permissions';
import {RESTRICTION, ROLE_MAP} from '@/modules/core/tables/roles';
import type {AppEnv} from '../backend';
import type {Settings} from '../settings';
import {refuse} from './refuse';
import type {Account} from './tokens';

export type AppContext = Context<AppEnv>;

/** Requests that the app makes before anybody has signed in. */
const OPEN_PATHS = [
  '/core/v1/otp/send',
  '/orchestrator/authentication/',
  '/orchestrator/otp/verify-code',
  '/orchestrator/users/phone/validation',
  '/orchestrator/users/get-by-uid/',
];

const startsWithAny = (path: string, starts: string[]) => starts.some((start) => path.startsWith(start));

/** The home service and the confirmations of a code have keys of their own. */
function getKey(path: string, {API_SECRET_KEY, WEB_API_KEY, API_KEY_HOME}: Settings) {
  if (startsWithAny(path, ['/orchestrator/authentication/', '/orchestrator/otp/verify-code'])) return WEB_API_KEY;
  return path.startsWith('/home-service/') ? API_KEY_HOME : API_SECRET_KEY;
}

/** The wallet's views send these with a ticket for the one action, in place of key and token. */
export const MONEY_ACTIONS_PATH = '/orchestrator/wallet-rewards-sdui/actions/';

const DEBTS_REPORT = /^\/orchestrator\/transaction\/generate-\w+\/debts$/;

/** The report of debts is asked for with the key as its authorization, so the person's token has a header of its own. */
function readCredentials(c: AppContext) {
  const {settings} = c.var.backend;
  const bearer = c.req.header('authorization')?.replace(/^Bearer /i, '');
  if (DEBTS_REPORT.test(c.req.path)) return {hasKey: bearer === settings.API_KEY, token: c.req.header('x-user-token')};
  return {hasKey: c.req.header('x-api-key') === getKey(c.req.path, settings), token: bearer};
}

/** Lets in requests of the app that carry the token of a living account. */
export const guard = createMiddleware<AppEnv>(async (c, next) => {
  const {tokens, db} = c.var.backend;
  const {path} = c.req;
  const isMoneyAction = path.startsWith(MONEY_ACTIONS_PATH);
  const {hasKey, token} = readCredentials(c);
  if (!hasKey && !isMoneyAction) throw refuse(401, 'The service key is missing or wrong');

  const claims = token ? await tokens.read(isMoneyAction ? 'ticket' : 'id', token) : null;
  if (isMoneyAction) {
    if (path !== `${MONEY_ACTIONS_PATH}${claims?.action}`) throw refuse(401, 'The ticket is not for this');
    c.set('ticket', {storeId: String(claims?.storeId), terms: claims?.terms});
  }
  const account = claims && db.get<Account>('SELECT * FROM accounts WHERE uid = :uid', {uid: claims.sub});
  if (account && !account.disabled) c.set('account', account);
  else if (!startsWithAny(path, OPEN_PATHS)) throw refuse(401, 'Sign in first');
  await next();
});

export function getAccount(c: AppContext) {
  if (!c.var.account) throw refuse(401, 'Sign in first');
  return c.var.account;
}

export interface User {
  id: string;
  uid: string;
  firstName: string | null;
  lastName: string | null;
  email: string | null;
  phone: string | null;
  countryId: number | null;
  imageUrl: string | null;
  document: string | null;
  documentTypeId: number | null;
  lastVersion: string | null;
  messageToken: string | null;
  statusId: number;
  firstTimes: string;
  attribution: string | null;
}

/** The person behind the token. With an id, it has to be that person. */
export function getUser(c: AppContext, id?: string) {
  const {uid} = getAccount(c);
  const user = c.var.backend.db.get<User>('SELECT * FROM users WHERE uid = :uid', {uid});
  if (!user) throw refuse(403, 'Register first');
  if (id !== undefined && id !== user.id) throw refuse(403, 'This belongs to somebody else');
  return user;
}

export interface Member {
  userId: string;
  storeId: string;
  role: number;
  permissions: string[];
  /** Sees and changes only what they recorded themselves. */
  isLimited: boolean;
}

/** Which records a query may show the member: all of `:storeId`, or those of `:onlyUser`. */
export const withinReach = ({storeId, userId, isLimited}: Member) => ({storeId, onlyUser: isLimited ? userId : null});

/** The caller's place in a store, with the right that the request needs. */
export function getMember(c: AppContext, storeId: string, permission?: PERMISSIONS): Member {
  const {db} = c.var.backend;
  const {id: userId} = getUser(c);
  if (!db.get('SELECT id FROM stores WHERE id = :storeId AND deletedAt IS NULL', {storeId})) {
    throw refuse(404, 'There is no such store');
  }
  const employee = db.get<{role: number; permissions: string}>(
    `SELECT role, permissions FROM employees
     WHERE storeId = :storeId AND userId = :userId AND enabled = 1 AND deletedAt IS NULL`,
    {storeId, userId},
  );
  if (!employee) throw refuse(403, 'You do not work in this store');

  const permissions = JSON.parse(employee.permissions) as string[];
  if (permission && !permissions.includes(permission)) throw refuse(403, `You lack the right ${permission}`);
  const restrictions = ROLE_MAP.get(employee.role)?.defaultRestrictions;
  const isLimited = !restrictions || restrictions.includes(RESTRICTION.OWN_TRANSACTIONS);
  return {userId, storeId, role: employee.role, permissions, isLimited};
}
