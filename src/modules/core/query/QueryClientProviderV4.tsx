import {PersistQueryClientProvider} from '@tanstack/react-query-persist-client';
import type {ReactNode} from 'react';
import {asyncStoragePersister, queryClient} from './queryClient';
import {useQueryFocusManager} from './useQueryFocusManager';

/** A shop that was closed for some days still opens with what it saw last. */
const KEPT_FOR = 7 * 24 * 60 * 60 * 1000;

const persistOptions = {persister: asyncStoragePersister, maxAge: KEPT_FOR};

export function QueryClientProviderV4({children}: {children: ReactNode}) {
  useQueryFocusManager();

  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      {children}
    </PersistQueryClientProvider>
  );
}
