/*
 * Fetches the total, date and status of one entry. The entry id comes first because it is
 * required, while the store defaults to the session's.
 */
import {createServiceHook} from '../services/createServiceHook';

interface NegativeEntryDetail {
  total: number;
  date: string;
  status: string;
}

export const useGetNegativeEntryDetail = createServiceHook(
  ({api, session}, entryId: string, storeId: string = session.store.id) =>
    api.orchestrator.get<NegativeEntryDetail>(
      `wallet/${encodeURIComponent(storeId)}/entry/${encodeURIComponent(entryId)}`,
    ),
  {mock: {total: 1_234_567_890_000, date: '2022-09-27T20:56:38+00:00', status: 'NEGATIVE_ENTRY'}},
);
