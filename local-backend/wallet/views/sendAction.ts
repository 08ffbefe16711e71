import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import type {MoneyAction, ViewAction, ViewValue} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {MONEY_ACTIONS_PATH} from '../../http/access';
import {issueTicket} from '../access';
import {act, open, run, type Props} from './nodes';
import type {ViewContext} from './ViewContext';

interface MoneyRequest {
  json: ViewValue;
  /** The record that this changes, as the user saw it, so that it undoes nobody else's change. */
  before?: Props & {id: string};
  /** What the view shows and the user agrees to. */
  terms?: object;
  onSuccess: ViewAction[];
  /** After a lost answer to a request that was corrected since. */
  onAlreadyStored?: ViewAction[];
  onError: ViewAction[];
  /** In place of `onError`, by the code of the refusal or "NO_ANSWER". */
  onErrorCode?: Record<string, ViewAction[]>;
}

/** A request that changes the store's money. It goes with a ticket, and in full: a phone can't send to a bare path. */
export async function sendAction(
  {c, holder}: ViewContext,
  action: MoneyAction,
  {json, before, terms, onSuccess, onAlreadyStored = onSuccess, onError, onErrorCode = {}}: MoneyRequest,
): Promise<ViewAction> {
  const ticket = await issueTicket(c, holder.storeId, action, terms);
  const headers: Props = {Authorization: `Bearer ${ticket}`};
  return act('fetch', {
    url: new URL(`${MONEY_ACTIONS_PATH}${action}`, c.req.url).href,
    method: 'POST',
    headers,
    json,
    ...(before ? {write: 'change', before} : {write: 'create'}),
    onSuccess: run(...onSuccess),
    onAlreadyStored: run(...onAlreadyStored),
    onError: run(...onError),
    onErrorCode: Object.fromEntries(Object.entries(onErrorCode).map(([code, actions]) => [code, run(...actions)])),
  });
}

/** For money that is gone since the view was drawn: somebody else has moved it, or the day has ended. */
export const goHomeSaying = (message: string) => [
  open(ROUTES.WALLET_HOME),
  act('openAlert', {type: 'warning', message, delay: 350}),
];
