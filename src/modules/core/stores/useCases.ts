import type {NewStore, NewStoreV1, StoresRepository} from './apiStoresRepository';
import type {StoreChanges} from './storeToSaveStoreDto';

export const getStores = (repository: StoresRepository) => (params: {userId: string}) =>
  repository.getStores(params);

export const getStoreTypes =
  (repository: StoresRepository) => (params: {countryID: number; isVisible: boolean}) =>
    repository.getStoreTypes(params);

export const createStore = (repository: StoresRepository) => (store: NewStore) => repository.createStore(store);

export const createStoreV1 = (repository: StoresRepository) => (store: NewStoreV1) => repository.createStoreV1(store);

export const updateStore = (repository: StoresRepository) => (store: StoreChanges) => repository.updateStore(store);

export const deleteStore = (repository: StoresRepository) => (storeId: string) => repository.deleteStore(storeId);
