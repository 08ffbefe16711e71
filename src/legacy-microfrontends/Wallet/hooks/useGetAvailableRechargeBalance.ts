/*
 * Fetches the available balance of the session's store, whose id is encoded to stay one path
 * segment.
 */
import {createServiceHook} from '../services/createServiceHook';

export const useGetAvailableRechargeBalance = createServiceHook(
  ({api, session}) =>
    api.orchestrator.get<{balanceAvailable: number}>(
      `/entry/available-balance/${encodeURIComponent(session.store.id)}`,
    ),
  {mock: {balanceAvailable: 5000}},
);
