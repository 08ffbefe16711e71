import type {StoresRepository} from './apiStoresRepository';

export const getStores = (repository: StoresRepository) => repository.getStores;
export const getStoreTypes = (repository: StoresRepository) => repository.getStoreTypes;
export const createStore = (repository: StoresRepository) => repository.createStore;
export const createStoreV1 = (repository: StoresRepository) => repository.createStoreV1;
export const updateStore = (repository: StoresRepository) => repository.updateStore;
export const deleteStore = (repository: StoresRepository) => repository.deleteStore;
