/*
 * Surrounds a sample with the providers that the wallet's screens expect, from the host's country
 * and query client to the wallet's own context. The outer component sets up session and
 * navigation; WithSamples, below them, signs in a sample user, builds the wallet context from
 * fixed answers and draws the shared modals next to the sample. Two contexts are called
 * GlobalContext, so the host's is imported as HostContext.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {QueryClientProvider} from '@tanstack/react-query';
import {useEffect, type ReactNode} from 'react';
import {GlobalContext as HostContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {queryClient} from '@/modules/core/query/queryClient';
import type {SessionUser} from '@/modules/core/session/Session';
import {SessionContextProvider, useStartingSession} from '@/modules/core/session/SessionContext';
import {Box} from '../components/foundations/Box';
import {GlobalContext, type WalletContextValue} from '../context/GlobalContext';
import {useSharedModals} from '../context/useSharedModals';
import {WalletModals} from '../context/WalletModals';
import {createSummary} from '../hooks/sampleAnswers';
import {WalkthroughProvider} from '../walkthrough/WalkthroughProvider';

/**
 * The cast hides that just the country is filled in; other fields of the host context are
 * undefined here.
 */
const inColombia = {country: {name: 'Colombia', support: '+573000000000'}} as GlobalContextValue;
const Stack = createStackNavigator();

/** Draws samples as inside the wallet, with what the back end would have answered. */
export function InWallet({children}: {children: ReactNode}) {
  // The screen gets a render function as its child, since an inline component would be a new type
  // on each render and lose its state. The fixed height gives the flexible screens inside
  // something to fill.
  return (
    <Box height={844}>
      <HostContext value={inColombia}>
        <QueryClientProvider client={queryClient}>
          <SessionContextProvider>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{headerShown: false, cardStyle: {flex: 1}}}>
                <Stack.Screen name="Wallet">
                  {() => (
                    <WalkthroughProvider>
                      <WithSamples>{children}</WithSamples>
                    </WalkthroughProvider>
                  )}
                </Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </SessionContextProvider>
        </QueryClientProvider>
      </HostContext>
    </Box>
  );
}

function WithSamples({children}: {children: ReactNode}) {
  const {user, setUser} = useStartingSession();
  const sharedModals = useSharedModals();
  useEffect(() => {
    // Runs after the first render, and only while there is no user, so setting one doesn't start a
    // loop.
    if (!user) setUser({id: 'u1', email: 'ana@example.com'} as SessionUser);
  }, [user, setUser]);

  const wallet = {loading: false, error: null, data: createSummary()};
  // Cast through unknown, so the compiler doesn't check for gaps: a sample that needs another
  // field of the context will find undefined until it is added here. The query resolves at once
  // with nothing, and viewState repeats the same loading, error and data.
  const value = {
    sharedServices: {
      firstTimes: {data: {walkthroughWalletHome: true}},
      wallet: {...wallet, viewState: wallet, query: async () => undefined},
      pos: {},
    },
    sharedLocals: {disbursementFee: 5000, hasActivePOSDevice: true},
    sharedSplits: {showWalletDisbursementsTab: true, showReportBanner: true, showCreditApplication: true},
    sharedActions: {openDisbursementOnDemandDrawer: () => void sharedModals.disbursementOnDemandDrawer.open()},
    sharedModals,
  } as unknown as WalletContextValue;

  // Holds the sample back until the effect has set the user, so that children never mount without
  // one. It has to stay below the hooks, which must run on each render.
  if (!user) return null;
  return (
    <GlobalContext value={value}>
      {children}
      <WalletModals {...sharedModals} />
    </GlobalContext>
  );
}
