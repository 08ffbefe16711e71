import {createAsyncStoragePersister} from '@tanstack/query-async-storage-persister';
import {MutationCache, QueryCache, QueryClient, type InfiniteData, type Query} from '@tanstack/react-query';
import type {PersistedClient, Persister} from '@tanstack/react-query-persist-client';
import {isRefused, isShutOut} from '@/modules/core/http/readStatus';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {connectivity} from '@/platform/connectivity';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {cacheText} from './cacheText';
import {writeKeptCache} from './writeKeptCache';

const startedAt = Date.now();

/** A shop that was closed for some days still opens with what it saw last. */
export const KEPT_FOR = 7 * 24 * 60 * 60 * 1000;

const KEPT_PAGES = 2;

/** Each change writes the whole cache to the device again, so of a long list only the start is kept. */
const keepFirstPages = (data: unknown) => {
  const {pages, pageParams} = (data ?? {}) as Partial<InfiniteData<unknown>>;
  if (!Array.isArray(pages) || !Array.isArray(pageParams)) return data;
  return {pages: pages.slice(0, KEPT_PAGES), pageParams: pageParams.slice(0, KEPT_PAGES)};
};

/** During an outage the last answer is all there is, however often the app is opened. Only a refusal takes it away. */
const holdsAnswer = ({state}: Query) =>
  state.dataUpdatedAt > Date.now() - KEPT_FOR && (state.status === 'success' || !isRefused(state.error));

type State = PersistedClient['clientState']['queries'][number]['state'];

const mapStates = ({clientState, ...client}: PersistedClient, change: (state: State) => State): PersistedClient => ({
  ...client,
  clientState: {
    ...clientState,
    queries: clientState.queries.map(({state, ...query}) => ({...query, state: change(state)})),
  },
});

/** The next run starts with what was seen last, not with the failure of a refresh. */
const forgetFailure = (state: State): State => ({
  ...state,
  status: 'success',
  error: null,
  fetchFailureCount: 0,
  fetchFailureReason: null,
});

/** After the clock was set back, an answer of the last run would pass for one of this run. */
const dateBeforeStart = (state: State) => ({...state, dataUpdatedAt: Math.min(state.dataUpdatedAt, startedAt - 1)});

const PERMISSIONS_FAMILY = 'get-permissions';

/** What was still offered here is no longer allowed, or went with the whole store, so the app asks what is left. */
const followRights = (error: unknown) => {
  if (isShutOut(error)) void queryClient.invalidateQueries({queryKey: [PERMISSIONS_FAMILY]});
};

export const queryClient: QueryClient = new QueryClient({
  mutationCache: new MutationCache({onError: followRights}),
  queryCache: new QueryCache({
    onError: (error, {queryKey}) => queryKey[0] !== PERMISSIONS_FAMILY && followRights(error),
  }),
  defaultOptions: {
    queries: {
      refetchOnWindowFocus: false,
      // A refusal stays one, however often it is asked for.
      retry: (failures, error) => failures < 3 && !isRefused(error),
    },
    // A tab that is first opened when the connection is gone still has what the last run saw.
    hydrate: {queries: {gcTime: Infinity}},
    dehydrate: {
      serializeData: keepFirstPages,
      // A sign-out empties the cache query by query, and each of these steps would still write the others.
      shouldDehydrateQuery: (query: Query) =>
        identity.currentAccount() !== null && query.meta?.persist !== false && holdsAnswer(query),
    },
  },
});

const persister = createAsyncStoragePersister({
  storage: keyValueStorage,
  key: STORAGE_KEYS.queryCache,
  serialize: (client) => writeKeptCache(mapStates(client, forgetFailure)),
  deserialize: (text) => mapStates(cacheText.read(text), dateBeforeStart),
});

/** Raise it when an answer that is kept changes its shape: the next version then starts without the old ones. */
const KEPT_VERSION = 1;

/** Marks whose books the device keeps, so that a start with another account, or without one, discards them. */
export const getKeptCacheMark = () => `${KEPT_VERSION} ${identity.currentAccount()?.uid ?? 'nobody'}`;

export const asyncStoragePersister: Persister = {
  ...persister,
  // The provider knows only who was there when the app started.
  persistClient: (client) => persister.persistClient({...client, buster: getKeptCacheMark()}),
};

/** Whether a query has nothing newer than what the last run left. */
export const isOfLastRun = ({state}: {state: {dataUpdatedAt: number}}) => state.dataUpdatedAt < startedAt;

/**
 * For a query's `refetchOnMount`: what the last run left shows at once and is fetched again when it is first opened.
 * Later openings fetch only what a write has made stale.
 */
export const fetchOncePerStart = ({state}: {state: {dataUpdatedAt: number; isInvalidated: boolean}}) =>
  state.isInvalidated || isOfLastRun({state});

/**
 * Asks anew for what the last run left and nothing has renewed; tells whether there was any. Without a connection it
 * stays, as there is nothing else to show.
 */
export function forgetLastRun() {
  const leftOver = {predicate: (query: Query) => query.state.dataUpdatedAt > 0 && isOfLastRun(query)};
  if (!connectivity.isConnected() || queryClient.getQueryCache().findAll(leftOver).length === 0) return false;
  void queryClient.resetQueries(leftOver);
  return true;
}
