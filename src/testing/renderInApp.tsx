import 'react-native-gesture-handler/jestSetup';
import '@/modules/core/config/initConfig';
import '@/modules/core/language/addSignedInTexts';
import {act, cleanup, render, renderHook} from '@testing-library/react-native';
import type {ReactElement, ReactNode} from 'react';
import {AuthNavigator} from '@/modules/Auth/AuthNavigator';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {queryClient} from '@/modules/core/query/queryClient';
import {registeredClears} from '@/modules/core/session/onSessionEnd';
import type {SessionState} from '@/modules/core/session/Session';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {AppAround} from './AppAround';
import {setFlags, type TestFlags} from './featureFlags';
import {signIn} from './identity';
import {MainStack, TESTED_ELEMENT} from './MainStack';
import {network, setConnected} from './network';
import type {Shop} from './shop';

export {answerWith, sentTo} from './network';
export {failRequests, openShop, server, type Shop} from './shop';

interface AppOptions {
  /** Who is signed in, and where; nobody without it. */
  shop?: Shop;
  /** What the session holds otherwise than the back end has it. */
  session?: Partial<SessionState>;
  /** The others are as in the local back end. */
  flags?: TestFlags;
  isConnected?: boolean;
}

function prepare({shop, flags = {}, isConnected = true}: AppOptions) {
  signIn(shop ?? null);
  setFlags(flags);
  setConnected(isConnected);
}

afterEach(async () => {
  cleanup();
  setConnected(true);
  for (const clear of registeredClears()) await clear();
  queryClient.clear();
  await keyValueStorage.clear();
});

// A failed query is sent again at once.
const {queries, ...others} = queryClient.getDefaultOptions();
queryClient.setDefaultOptions({...others, queries: {...queries, retryDelay: 0}});

// Kept from before a test may stop the clock.
const nextTurn = setImmediate;

/** Resolves when nothing is loading any more. */
async function settle() {
  for (let quietTurns = 0; quietTurns < 2; ) {
    await act(() => new Promise<void>((resolve) => nextTurn(() => resolve())));
    quietTurns = network.running > 0 || queryClient.isFetching() > 0 ? 0 : quietTurns + 1;
  }
}

/**
 * Opens a screen by its name, or draws an element, with the app's tabs beneath and all other screens to go to.
 * Resolves once everything has loaded.
 */
export async function renderInApp(element: ReactElement, options?: AppOptions): Promise<void>;
export async function renderInApp<Name extends keyof Screens>(
  name: Name,
  params: Screens[Name],
  options?: AppOptions,
): Promise<void>;
export async function renderInApp(tested: ReactElement | string, ...rest: (object | undefined)[]) {
  if (typeof tested === 'string') {
    const [params, options = {}] = rest as [object | undefined, AppOptions?];
    const first = options.shop ? 'WelcomeTabs' : 'Welcome';
    prepare(options);
    render(
      <AppAround {...options} routes={[{name: first}, {name: tested, params}]}>
        {options.shop ? <MainStack /> : <AuthNavigator routeName="Welcome" />}
      </AppAround>,
    );
  } else {
    const [options] = rest as [AppOptions?];
    render(tested, {wrapper: createPlace(options)});
  }
  await settle();
}

/** The screen in front, with its params. */
export const currentRoute = () => navigationRef.getCurrentRoute();

/** Runs a hook on a screen of the app. */
export const renderHookInApp = <Result,>(useTested: () => Result, options?: AppOptions) =>
  renderHook(useTested, {wrapper: createPlace(options)});

function createPlace(options: AppOptions = {}) {
  prepare(options);
  return function Place({children}: {children: ReactNode}) {
    return (
      <AppAround {...options} routes={[{name: 'WelcomeTabs'}, {name: TESTED_ELEMENT}]}>
        <MainStack>{children}</MainStack>
      </AppAround>
    );
  };
}
