/*
 * Reads the balance of the session's store through the extraIncome client, not the orchestrator.
 */
import {createServiceHook} from '../services/createServiceHook';

export const useGetBagBalance = createServiceHook(
  ({api, session}) => api.extraIncome.get<{balance: number}>(`/account/stores/${encodeURIComponent(session.store.id)}`),
  {mock: {balance: 2000}, mockGenerationDelay: 4000},
);
