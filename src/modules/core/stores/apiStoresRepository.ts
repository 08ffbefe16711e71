import {coreApi, orchestrator} from '@/modules/core/http/apiClients';
import {ORIGIN_TYPE_ID} from '@/modules/core/tables/enumerations';
import type {Store} from './Store';
import {storeToSaveStoreDto, type StoreChanges} from './storeToSaveStoreDto';
import {storeTypeDtoToStoreType, type StoreTypeDto} from './storeTypeDtoToStoreType';

const GET_STORE_TYPES_PATH = '/store/store_types';
const CREATE_STORE_PATH = '/stores/stores/create-store';
const CREATE_STORE_V1_PATH = '/v1/stores/stores/create-store';
const UPDATE_STORE_PATH = '/store/update';
const STORE_DELETE_PATH = '/store/delete';

export type NewStore = Pick<Store, 'name' | 'countryId'> & Partial<Omit<Store, 'id' | 'userType' | 'createdAt'>>;

/** A store as the guided start describes it. */
export interface NewStoreV1 {
  name: string;
  storeTypeKey: string;
  countryId: number;
  macrocategoryIds: number[];
  storeMilestoneIds: number[];
}

async function create(path: string, store: NewStore | NewStoreV1, key: string) {
  const {data} = await coreApi.post<{store?: Store}>(path, {...store, originId: ORIGIN_TYPE_ID.APP}, {key});
  if (!data.store) throw new Error('The store was not created');
  return data.store;
}

export const apiStoresRepository = {
  async getStores({userId}: {userId: string}) {
    const {data} = await coreApi.get<Store[] | null>(`/users/${userId}/stores`);
    return data || [];
  },

  async getStoreTypes(params: {countryID: number; isVisible: boolean}) {
    const {data} = await orchestrator.get<StoreTypeDto[] | null>(GET_STORE_TYPES_PATH, {params});
    return (data || []).map(storeTypeDtoToStoreType);
  },

  createStore: (store: NewStore, key: string) => create(CREATE_STORE_PATH, store, key),

  createStoreV1: (store: NewStoreV1, key: string) => create(CREATE_STORE_V1_PATH, store, key),

  /** Gives the store as it is stored now, or nothing when the back end lists none. */
  async updateStore(store: StoreChanges, key: string, was?: Partial<Store>) {
    const {id, ...replaced} = storeToSaveStoreDto({...was, id: store.id});
    const body = [{...storeToSaveStoreDto(store), was: was && replaced}];
    const {data} = await orchestrator.put<Partial<Store>[] | null>(UPDATE_STORE_PATH, body, {key});
    return data?.[0];
  },

  async deleteStore(storeId: string, key: string) {
    const {data} = await orchestrator.delete(STORE_DELETE_PATH, [storeId], {key});
    return data;
  },
};

export type StoresRepository = typeof apiStoresRepository;
