import '@/modules/core/language/i18n';
import {NavigationContext} from '@react-navigation/native';
import {dehydrate, hydrate, QueryClient, QueryClientProvider, useQuery} from '@tanstack/react-query';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ContextType, ReactNode} from 'react';
import {Text} from 'react-native';
import {Context, type SyncContextValue} from '@/modules/core/connectivity/SyncContext';
import {queryClient} from '@/modules/core/query/queryClient';
import {crashReporter} from '@/platform/crashReporter';
import {updates} from '@/platform/updates';
import {lazyScreen} from './lazyScreen';

jest.mock('react-native-safe-area-context', () => ({useSafeAreaInsets: () => ({bottom: 0})}));

const navigation = {canGoBack: () => true, getState: () => ({type: 'stack'}), goBack: jest.fn()};
const report = jest.spyOn(crashReporter, 'captureException');

function Around({isConnected = true, children}: {isConnected?: boolean; children: ReactNode}) {
  return (
    <ThemeProvider>
      <Context value={{isConnected} as SyncContextValue}>
        <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
          {children}
        </NavigationContext>
      </Context>
    </ThemeProvider>
  );
}

let isBroken = true;
function Stats() {
  if (isBroken) throw new Error('No figures');
  return <Text>Figures</Text>;
}

it.each([
  {trouble: 'breaks', load: async () => ({Stats}), reports: [expect.objectContaining({message: 'No figures'})]},
  {
    trouble: "can't be loaded",
    load: async () => (isBroken ? Promise.reject(new Error('offline')) : {Stats}),
    reports: [],
  },
])('offers another try and the way back when a screen $trouble', async ({load, reports}) => {
  isBroken = true;
  jest.clearAllMocks();
  // React writes each error to the console as well.
  const consoleError = jest.spyOn(console, 'error').mockReturnValue();
  const Screen = lazyScreen(load, 'Stats');
  render(
    <Around>
      <Screen />
    </Around>,
  );

  fireEvent.press(await screen.findByText('Atrás'));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(report.mock.calls.map(([error]) => error)).toEqual(reports);

  isBroken = false;
  fireEvent.press(screen.getByText('Intentar de nuevo'));
  expect(await screen.findByText('Figures')).toBeVisible();
  consoleError.mockRestore();
});

it('asks anew for what an earlier version has left when a screen breaks on it', async () => {
  const consoleError = jest.spyOn(console, 'error').mockReturnValue();
  const lastRun = new QueryClient();
  lastRun.setQueryData(['get-incomes'], {bread: 3}, {updatedAt: Date.now() - 3_600_000});
  hydrate(queryClient, dehydrate(lastRun));
  lastRun.clear();

  function Sales() {
    const {data = []} = useQuery({queryKey: ['get-incomes'], queryFn: async () => ['Bread']});
    return data.map((name) => <Text key={name}>{name}</Text>);
  }
  const Screen = lazyScreen(async () => ({Sales}), 'Sales');
  render(
    <QueryClientProvider client={queryClient}>
      <Around>
        <Screen />
      </Around>
    </QueryClientProvider>,
  );
  expect(await screen.findByText('Bread')).toBeVisible();
  queryClient.clear();
  consoleError.mockRestore();
});

it('says that the connection is gone, and goes on once it is back', async () => {
  const load = jest.fn(async () => ({Stats}));
  load.mockRejectedValueOnce(new Error('offline'));
  isBroken = false;
  const Screen = lazyScreen(load, 'Stats');
  const {rerender} = render(
    <Around isConnected={false}>
      <Screen />
    </Around>,
  );
  expect(await screen.findByText('Parece que no estás conectado a internet')).toBeVisible();

  rerender(
    <Around>
      <Screen />
    </Around>,
  );
  expect(await screen.findByText('Figures')).toBeVisible();
});

it.each([
  {trouble: 'is still lost on its way', canStillArrive: true, restarts: 0},
  {trouble: 'is gone', canStillArrive: false, restarts: 1},
])('starts the app anew $restarts times when at the second try a script $trouble', async (script) => {
  const restart = jest.spyOn(updates, 'restart').mockResolvedValue();
  const ask = jest.spyOn(updates, 'canStillArrive').mockResolvedValue(script.canStillArrive);
  const Screen = lazyScreen(async () => Promise.reject<{Stats: typeof Stats}>(new Error('404')), 'Stats');
  render(
    <Around>
      <Screen />
    </Around>,
  );
  const retry = await screen.findByText('Intentar de nuevo');
  expect(restart).not.toHaveBeenCalled();
  fireEvent.press(retry);
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  expect(await screen.findByText('Intentar de nuevo')).toBeVisible();
  expect(restart).toHaveBeenCalledTimes(script.restarts);
  restart.mockRestore();
  ask.mockRestore();
});
