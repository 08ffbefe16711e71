import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from './ApiProvider';

/** Totals of the user's stores, the store with most transactions first; empty when they can't be had. */
export async function getTotalTransactionsByStore(userId: string): Promise<{store_id: string}[]> {
  try {
    const api = new ApiProvider({baseURL: getENV().API_ORCHESTRATOR});
    const {data} = await api.get(`/transaction/total/${userId}`);
    return data || [];
  } catch {
    return [];
  }
}
