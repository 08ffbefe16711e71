import {randomUUID} from 'node:crypto';
import type {MoneyAction, ViewAction, ViewValue} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {MONEY_ACTIONS_PATH} from '../../http/access';
import {issueTicket} from '../access';
import {act, run, type Props} from './nodes';
import type {ViewContext} from './ViewContext';

interface Outcome {
  onSuccess: ViewAction[];
  onError: ViewAction[];
}

/**
 * A request that changes the store's money. It goes with a ticket, and in full: a phone can't send to a bare path. With
 * `isOnce` it is carried out only once, however often it is sent from the same view.
 */
export async function sendAction(
  {c, holder}: ViewContext,
  action: MoneyAction,
  {json, isOnce = true, onSuccess, onError}: {json: ViewValue; isOnce?: boolean} & Outcome,
): Promise<ViewAction> {
  const ticket = await issueTicket(c, holder.storeId, action);
  const headers: Props = {Authorization: `Bearer ${ticket}`};
  if (isOnce) headers['Idempotency-Key'] = randomUUID();
  return act('fetch', {
    url: new URL(`${MONEY_ACTIONS_PATH}${action}`, c.req.url).href,
    method: 'POST',
    headers,
    json,
    onSuccess: run(...onSuccess),
    onError: run(...onError),
  });
}
