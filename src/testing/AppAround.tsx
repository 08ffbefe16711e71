import {NavigationContainer, StackActions} from '@react-navigation/native';
import {QueryClientProvider} from '@tanstack/react-query';
import {ThemeProvider} from 'native-ui-kit';
import {useLayoutEffect, type ReactNode} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {getStoreType} from '@/data/storeTypes/storeTypes';
import {SyncContext} from '@/modules/core/connectivity/SyncContext';
import {findCountry} from '@/modules/core/country/findCountry';
import {GlobalState, useGlobalContext} from '@/modules/core/country/GlobalContext';
import {LanguageContextProvider} from '@/modules/core/language/LanguageContextProvider';
import {isNavigationReadyRef, navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import type {SessionState, StartingSession} from '@/modules/core/session/Session';
import {SessionContextProvider, useStartingSession} from '@/modules/core/session/SessionContext';
import {AppContextProvider} from '@/modules/core/shell/appContext/AppContextProvider';
import {ToastProvider} from '@/modules/core/toast/ToastProvider';
import {reportProblem} from './problems';
import type {Newcomer, Shop} from './shop';

interface AppAroundProps {
  shop?: Shop | Newcomer;
  session?: Partial<SessionState>;
  /** The open screens, the last one on top. */
  routes: {name: string; params?: object}[];
  children: ReactNode;
}

/** The providers of the app in their order, around a session that has started. */
export function AppAround({shop, session, routes, children}: AppAroundProps) {
  return (
    <SafeAreaProvider>
      <ThemeProvider>
        <NavigationContainer
          ref={navigationRef}
          initialState={{routes}}
          navigationInChildEnabled
          onUnhandledAction={openTab}
          onReady={() => {
            isNavigationReadyRef.current = true;
          }}
        >
          <ToastProvider>
            {/* Without the cache of an earlier run, which screens would have to wait for. */}
            <QueryClientProvider client={queryClient}>
              <GlobalState>
                <LanguageContextProvider>
                  <SessionContextProvider>
                    <SyncContext>
                      <AppContextProvider>
                        {() => (
                          <StartedSession shop={shop} session={session}>
                            {children}
                          </StartedSession>
                        )}
                      </AppContextProvider>
                    </SyncContext>
                  </SessionContextProvider>
                </LanguageContextProvider>
              </GlobalState>
            </QueryClientProvider>
          </ToastProvider>
        </NavigationContainer>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

const TABS = ['Home', 'Tables', 'Balance', 'Debts', 'Inventory'];

/** Screens open a tab by its name, which nobody takes until the tabs are drawn. */
function openTab({type, payload}: Readonly<{type: string; payload?: object}>) {
  const {name, params} = (payload ?? {}) as {name?: string; params?: object};
  if (name && TABS.includes(name)) {
    navigationRef.dispatch(StackActions.popTo('WelcomeTabs', {screen: name, params}));
  } else {
    reportProblem(`No screen takes ${type} ${name ?? ''}`);
  }
}

let lastSession: StartingSession;

/** The session as the app has it by now. */
export const currentSession = () => lastSession;

/** Takes the shop into the session before anything else is drawn, as the start of the app does. */
function StartedSession({shop, session, children}: Omit<AppAroundProps, 'routes'>) {
  const {setCountry, setSignInMethod} = useGlobalContext();
  const current = useStartingSession();

  useLayoutEffect(() => {
    lastSession = current;
  });

  useLayoutEffect(() => {
    if (!shop) return;
    const start = {store: null, permissions: [], ...shop, ...session};
    const country = findCountry(start.user?.country_id)!;
    setCountry(country);
    setSignInMethod('phone');
    current.setUser(start.user);
    current.setStore(start.store);
    current.setStores(start.stores);
    current.setStoreType((start.store && getStoreType(start.store, country)) ?? null);
    current.setUserType(start.userType ?? start.store?.userType ?? null);
    current.setPermissions(start.permissions);
    if (start.firstTimes) current.setFirstTimes(start.firstTimes);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a session starts once
  }, []);

  // The app shows its launch screen while it loads the stores.
  return shop && !(current.user && current.stores) ? null : children;
}
