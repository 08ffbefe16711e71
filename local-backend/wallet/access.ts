import {createMiddleware} from 'hono/factory';
import {z} from 'zod';
import {createSignature} from '@/legacy-microfrontends/Wallet/services/createSignature';
import type {MoneyAction} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {isManager} from '@/modules/core/tables/roles';
import type {AppEnv} from '../backend';
import {getAccount, getMember, type AppContext} from '../http/access';
import {refuse} from '../http/refuse';
import {readJson} from '../http/requests';

/** The store's money is for its owner and admins, however the request was made. */
export function getHolder(c: AppContext, storeId: string) {
  const member = getMember(c, storeId);
  if (!isManager(member.role)) throw refuse(403, 'Only owners and admins see the wallet');
  return member;
}

/** For requests that the wallet signs. It is no proof of who asks: the key is in every copy of the app. */
export const signed = createMiddleware<AppEnv>(async (c, next) => {
  const text = await c.req.text();
  const expected = createSignature({
    // As it arrived: `c.req.path` is decoded.
    path: c.req.url.replace(/^\w+:\/\/[^/]+/, ''),
    body: text ? readJson(text, z.unknown()) : undefined,
    key: c.var.backend.settings.HMAC_SECRET_KEY,
  });
  if (c.req.header('x-hash-signature') !== expected) throw refuse(401, 'The signature is missing or wrong');
  await next();
});

/** A token for one person, one store and one action, good for an hour, with the terms that the view shows. */
export const issueTicket = (c: AppContext, storeId: string, action: MoneyAction, terms?: object) =>
  c.var.backend.tokens.issue('ticket', {sub: getAccount(c).uid, storeId, action, terms});

/** What the view showed when the ticket was issued. */
export const getTerms = <Terms>(c: AppContext) => c.var.ticket!.terms as Terms;

/** The store of the ticket, whose holder may have lost the right meanwhile. */
export const getTicketStore = (c: AppContext) => getHolder(c, c.var.ticket!.storeId).storeId;
