import type {StoresRepository} from './apiStoresRepository';

export const getStores = (repository: StoresRepository) => (params: {userId: string}) =>
  repository.getStores(params);

export const getStoreTypes =
  (repository: StoresRepository) => (params: {countryID: number; isVisible: boolean}) =>
    repository.getStoreTypes(params);
