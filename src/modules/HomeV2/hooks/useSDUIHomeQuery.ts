import {useQuery, useQueryClient, type QueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {useOnReturn} from '@/modules/core/navigation/useOnReturn';
import {getDefaultHome} from '@/modules/HomeV2/repositories/defaultHome';
import {homeService} from '@/modules/HomeV2/repositories/homeService';
import {readSections} from '@/modules/HomeV2/repositories/readSections';
import type {HomeSection} from '@/modules/HomeV2/types';
import {useHomeSDUIQueryParams} from './useHomeSDUIQueryParams';

type QueryParams = ReturnType<typeof useHomeSDUIQueryParams>;

/** Without a connection, flags and hints may be other ones than when the last layout came; these must be the same. */
const DECISIVE = ['country', 'userId', 'storeId', 'userRole'] as const;

function findHeldLayout(queryClient: QueryClient, queryParams: QueryParams) {
  const [latest] = queryClient
    .getQueryCache()
    .findAll({
      queryKey: ['home-layout'],
      predicate: ({queryKey: [, held], state}) =>
        state.dataUpdatedAt > 0 && DECISIVE.every((name) => (held as QueryParams)[name] === queryParams[name]),
    })
    .map(({state}) => state as {data: HomeSection[]; dataUpdatedAt: number})
    .sort((a, b) => b.dataUpdatedAt - a.dataUpdatedAt);
  return latest;
}

/** The layout of the Home tab. It always holds one: a `dataUpdatedAt` of 0 tells that it is the built-in one. */
export function useSDUIHomeQuery() {
  const queryClient = useQueryClient();
  const queryParams = useHomeSDUIQueryParams();
  const {t} = useTranslation();

  const query = useQuery({
    queryKey: ['home-layout', queryParams],
    queryFn: async () => {
      const {data} = await homeService.getSDUIHome({queryParams});
      if (!Array.isArray(data)) throw new Error('The home service sent no layout');
      return readSections(data);
    },
    // In the morning the app may still be open from the day before.
    refetchOnWindowFocus: true,
    initialData: () => findHeldLayout(queryClient, queryParams)?.data ?? getDefaultHome(t),
    initialDataUpdatedAt: () => findHeldLayout(queryClient, queryParams)?.dataUpdatedAt ?? 0,
  });
  // Other screens change what this tells of the store.
  useOnReturn(() => void query.refetch({cancelRefetch: false}));
  return query;
}
