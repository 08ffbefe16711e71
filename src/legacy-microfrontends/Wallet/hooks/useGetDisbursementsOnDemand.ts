/*
 * Fetches the on-demand payouts of the session's store, whose id is encoded to stay one segment in
 * the middle of the path.
 */
import {createServiceHook} from '../services/createServiceHook';
import type {DisbursementOnDemandItem} from '../services/types';
import {quickPayouts} from './sampleAnswers';

export const useGetDisbursementsOnDemand = createServiceHook(
  ({api, session}) =>
    api.orchestrator.get<DisbursementOnDemandItem[]>(
      `wallet/disbursements/${encodeURIComponent(session.store.id)}/on-demand`,
    ),
  {mock: quickPayouts, mockGenerationDelay: 250},
);
