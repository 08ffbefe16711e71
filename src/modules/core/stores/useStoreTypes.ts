import {queryOptions, useQuery} from '@tanstack/react-query';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {apiStoresRepository} from './apiStoresRepository';
import type {StoreType} from './storeTypeDtoToStoreType';
import {getStoreTypes} from './useCases';

const NONE: StoreType[] = [];

export const storeTypesQuery = (countryID: number) =>
  queryOptions({
    queryKey: ['get-store-types', countryID],
    queryFn: () => getStoreTypes(apiStoresRepository)({countryID, isVisible: true}),
    // Nearly every screen asks whether the store is a restaurant.
    refetchOnMount: fetchOncePerStart,
  });

/** The store types that the user's country offers. */
export function useStoreTypes() {
  const {country} = useGlobalContext();
  const countryID = country.id ?? 0;

  const {data, isError, isFetching, refetch} = useQuery({...storeTypesQuery(countryID), enabled: countryID > 0});
  const storeTypes = data ?? NONE;

  return {storeTypes, isEmpty: storeTypes.length === 0, isError, isLoading: isFetching, refetch};
}
