import {queryOptions} from '@tanstack/react-query';
import {apiStoresRepository} from './apiStoresRepository';
import {getStores} from './useCases';

/** The stores that somebody owns or works in; the session starts with them. */
export const storesQuery = (userId: string) =>
  queryOptions({
    queryKey: ['get-stores', userId],
    queryFn: () => getStores(apiStoresRepository)({userId}),
  });
