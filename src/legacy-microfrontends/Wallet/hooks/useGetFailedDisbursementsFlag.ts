import {createServiceHook} from '../services/createServiceHook';

/** Whether payouts have failed for a wrong tax id. */
export const useGetFailedDisbursementsFlag = createServiceHook(
  ({api, session}, date: string, storeId: string | undefined = session.store?.id) => {
    // A date such as 2024-01-31 covers different hours in different zones, so the zone goes with
    // it. The fallback serves a runtime that reports none.
    const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone || 'America/Bogota';
    const params = {date, errorName: 'nit_errado', storeId, timezone};
    return api.orchestrator.get('/wallet/disbursements/check-failed', {params});
  },
);
