import {createAsyncStoragePersister} from '@tanstack/query-async-storage-persister';
import {defaultShouldDehydrateQuery, QueryClient, type Query} from '@tanstack/react-query';
import {keyValueStorage} from '@/platform/keyValueStorage';

declare module '@tanstack/react-query' {
  interface Register {
    /** With `persist: false` the answer stays in memory and is gone after a restart. */
    queryMeta: {persist?: boolean};
  }
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {refetchOnWindowFocus: false},
    dehydrate: {
      shouldDehydrateQuery: (query: Query) => query.meta?.persist !== false && defaultShouldDehydrateQuery(query),
    },
  },
});

export const asyncStoragePersister = createAsyncStoragePersister({storage: keyValueStorage});
