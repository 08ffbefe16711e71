import {PersistQueryClientProvider} from '@tanstack/react-query-persist-client';
import type {ReactNode} from 'react';
import {asyncStoragePersister, getKeptCacheMark, KEPT_FOR, queryClient} from './queryClient';
import {useQueryFocusManager} from './useQueryFocusManager';

export function QueryClientProviderV4({children}: {children: ReactNode}) {
  useQueryFocusManager();
  const persistOptions = {persister: asyncStoragePersister, maxAge: KEPT_FOR, buster: getKeptCacheMark()};

  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      {children}
    </PersistQueryClientProvider>
  );
}
