import {createServiceHook} from '../services/createServiceHook';
import type {BagRecharge} from '../services/types';

/** Every try of one recharge has to bring the same key. */
export const useRechargeBag = createServiceHook(async ({api, session}, amount: number, key: string) => {
  const path = `/wallet-money-flow/recharge/${encodeURIComponent(session.store.id)}`;
  const {data} = await api.orchestrator.post<BagRecharge>(path, {userId: session.user.id, amount}, {key});
  return {...data, rechargedAmount: amount};
});
