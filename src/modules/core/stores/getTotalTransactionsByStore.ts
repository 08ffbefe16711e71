import {orchestrator} from '@/modules/core/http/apiClients';

/** Totals of the user's stores, the store with most transactions first; empty when they can't be had. */
export async function getTotalTransactionsByStore(userId: string): Promise<{store_id: string}[]> {
  try {
    const {data} = await orchestrator.get<{store_id: string}[] | null>(`/transaction/total/${userId}`);
    return data || [];
  } catch {
    return [];
  }
}
