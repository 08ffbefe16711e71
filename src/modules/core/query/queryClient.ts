import {createAsyncStoragePersister} from '@tanstack/query-async-storage-persister';
import {defaultShouldDehydrateQuery, QueryClient, type Query} from '@tanstack/react-query';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {cacheText} from './cacheText';

declare module '@tanstack/react-query' {
  interface Register {
    /** With `persist: false` the answer stays in memory and is gone after a restart. */
    queryMeta: {persist?: boolean};
  }
}

const startedAt = Date.now();

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {refetchOnWindowFocus: false},
    dehydrate: {
      shouldDehydrateQuery: (query: Query) => query.meta?.persist !== false && defaultShouldDehydrateQuery(query),
    },
  },
});

export const asyncStoragePersister = createAsyncStoragePersister({
  storage: keyValueStorage,
  serialize: cacheText.write,
  deserialize: cacheText.read,
});

/**
 * For a query's `refetchOnMount`: what the last run left shows at once and is fetched again when it is first opened.
 * Later openings fetch only what a write has made stale.
 */
export const fetchOncePerStart = ({state}: {state: {dataUpdatedAt: number; isInvalidated: boolean}}) =>
  state.isInvalidated || state.dataUpdatedAt < startedAt;
