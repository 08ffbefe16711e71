import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import type {Store} from './Store';

/** A store type as the country's list offers it. */
export interface StoreType {
  id: number;
  description: string;
  typeKey: string;
}

const {API_ORCHESTRATOR, CORE_API_URL} = getENV();

const orchestrator = new ApiProvider({baseURL: API_ORCHESTRATOR});
const coreApi = new ApiProvider({baseURL: CORE_API_URL});

export const apiStoresRepository = {
  async getStores({userId}: {userId: string}) {
    const {data} = await coreApi.get<Store[] | null>(`/users/${userId}/stores`);
    return data || [];
  },

  async getStoreTypes(params: {countryID: number; isVisible: boolean}) {
    const {data} = await orchestrator.get<StoreType[] | null>('/store/store_types', {params});
    return data || [];
  },
};

export type StoresRepository = typeof apiStoresRepository;
