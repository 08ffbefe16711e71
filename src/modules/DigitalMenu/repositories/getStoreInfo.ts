import {orchestrator} from '@/modules/core/http/apiClients';
import type {Store} from '@/modules/core/stores/Store';

export type StoreInfo = Pick<Store, 'id' | 'urlName'>;

/** The store with the address of its menu as it is by now; null when the back end lists none. */
export async function getStoreInfo(storeId: string) {
  const {data} = await orchestrator.get<StoreInfo[] | null>('/store/find', {params: {ids: storeId}});
  return data?.[0] ?? null;
}
