import {useQuery, useQueryClient, type QueryClient} from '@tanstack/react-query';
import {DEFAULT_HOME} from '@/modules/HomeV2/repositories/defaultHome';
import {homeService} from '@/modules/HomeV2/repositories/homeService';
import {readSections} from '@/modules/HomeV2/repositories/readSections';
import type {HomeSection} from '@/modules/HomeV2/types';
import {useHomeSDUIQueryParams} from './useHomeSDUIQueryParams';
import {useRefetchOnReturn} from './useRefetchOnReturn';

type QueryParams = ReturnType<typeof useHomeSDUIQueryParams>;

const getKey = (queryParams: QueryParams) => Object.values(queryParams);

export const useHomeSDUIqueryKeys = () => ({homeSDUI: getKey(useHomeSDUIQueryParams())});

/**
 * The layout that was held last for the user in this store. Without a connection, flags and hints may be other ones
 * than when it came.
 */
function findHeldLayout(queryClient: QueryClient, {country, userId, storeId, userRole}: QueryParams) {
  const [latest] = queryClient
    .getQueryCache()
    .findAll({
      predicate: ({queryKey: [ofCountry, ofUser, ofStore, , , , , asRole], state}) =>
        ofCountry === country &&
        ofUser === userId &&
        ofStore === storeId &&
        asRole === userRole &&
        state.dataUpdatedAt > 0,
    })
    .map(({state}) => state as {data: HomeSection[]; dataUpdatedAt: number})
    .sort((a, b) => b.dataUpdatedAt - a.dataUpdatedAt);
  return latest;
}

/** The layout of the Home tab. It always holds one: a `dataUpdatedAt` of 0 tells that it is the built-in one. */
export function useSDUIHomeQuery() {
  const queryClient = useQueryClient();
  const queryParams = useHomeSDUIQueryParams();

  const query = useQuery({
    queryKey: getKey(queryParams),
    queryFn: async () => {
      const {data} = await homeService.getSDUIHome({queryParams});
      if (!Array.isArray(data)) throw new Error('The home service sent no layout');
      return readSections(data);
    },
    // In the morning the app may still be open from the day before.
    refetchOnWindowFocus: true,
    initialData: () => findHeldLayout(queryClient, queryParams)?.data ?? DEFAULT_HOME,
    initialDataUpdatedAt: () => findHeldLayout(queryClient, queryParams)?.dataUpdatedAt ?? 0,
  });
  useRefetchOnReturn(query.refetch);
  return query;
}
