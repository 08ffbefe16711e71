/*
 * Wraps an element in the providers for queries, connection and theme, then renders it. The query
 * client is new at each call, so no cached answer passes from one test to the next.
 */
import '@/modules/core/language/addSignedInTexts';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {render} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit/theme';
import type {ReactElement} from 'react';
import {Context as Connectivity, type SyncContextValue} from '@/modules/core/connectivity/SyncContext';

/** Draws a part of the Balance tab with a cache of its own, which it returns. */
export function renderMovements(element: ReactElement, {isConnected = true} = {}) {
  // Without retries a failed query shows its error at once, and an infinite `gcTime` leaves no
  // cleanup timer running after a test.
  const queryClient = new QueryClient({defaultOptions: {queries: {retry: false, gcTime: Infinity}}});
  render(element, {
    wrapper: ({children}) => (
      <QueryClientProvider client={queryClient}>
        <Connectivity value={{isConnected} as SyncContextValue}>
          <ThemeProvider>{children}</ThemeProvider>
        </Connectivity>
      </QueryClientProvider>
    ),
  });
  return queryClient;
}
