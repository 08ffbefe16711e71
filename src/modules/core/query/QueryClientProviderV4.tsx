import {PersistQueryClientProvider} from '@tanstack/react-query-persist-client';
import type {ReactNode} from 'react';
import {asyncStoragePersister, KEPT_FOR, queryClient} from './queryClient';
import {useQueryFocusManager} from './useQueryFocusManager';

const persistOptions = {persister: asyncStoragePersister, maxAge: KEPT_FOR};

export function QueryClientProviderV4({children}: {children: ReactNode}) {
  useQueryFocusManager();

  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      {children}
    </PersistQueryClientProvider>
  );
}
