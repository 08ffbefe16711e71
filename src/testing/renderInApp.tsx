import 'react-native-gesture-handler/jestSetup';
import '@/modules/core/config/initConfig';
import '@/modules/core/language/addSignedInTexts';
import {notifyManager} from '@tanstack/react-query';
import {act, cleanup, configure, render, renderHook, screen} from '@testing-library/react-native';
import type {ReactElement, ReactNode} from 'react';
import {AuthNavigator} from '@/modules/Auth/AuthNavigator';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {queryClient} from '@/modules/core/query/queryClient';
import {registeredClears} from '@/modules/core/session/onSessionEnd';
import type {SessionState} from '@/modules/core/session/Session';
import {SetupNavigator} from '@/modules/Onboarding/SetupNavigator';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {AppAround} from './AppAround';
import {setFlags, type TestFlags} from './featureFlags';
import {signIn} from './identity';
import {MainStack, TESTED_ELEMENT} from './MainStack';
import {network, setConnected} from './network';
import type {Newcomer, Shop} from './shop';

export {currentSession} from './AppAround';
export {answerWith, sentTo, setConnected} from './network';
export {failRequests, openAccount, openShop, server, type Failure, type Shop} from './shop';
export {currentRoute, expectRoute, expectToast, press, pressEnabled} from './steps';

interface AppOptions {
  /** Who is signed in, and where; nobody without it. */
  shop?: Shop | Newcomer;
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

// Busy machines take their time.
configure({asyncUtilTimeout: 5000});

// What a request brings is drawn at once, and a failed one is sent again at once.
notifyManager.setScheduler(queueMicrotask);
const {queries, ...others} = queryClient.getDefaultOptions();
queryClient.setDefaultOptions({...others, queries: {...queries, retryDelay: 0}});

/** A failed expectation would write out all of the app that hangs on an element, which takes seconds each time. */
function shortenMessages() {
  const elements = Object.getPrototypeOf(screen.UNSAFE_root);
  elements.toJSON ??= function (this: typeof screen.UNSAFE_root) {
    const telling = Object.entries(this.props).filter(([, value]) => typeof value === 'string');
    return {element: String(this.type), ...Object.fromEntries(telling), ...this.props.accessibilityState};
  };
}

// Kept from before a test may stop the clock.
const nextTurn = setImmediate;

/** Resolves when nothing is loading any more, but for what the test itself holds back. */
export async function settle() {
  for (let quietTurns = 0; quietTurns < 2;) {
    await act(() => new Promise<void>((resolve) => nextTurn(() => resolve())));
    // Where a test has stopped the clock, what waits for a moment would wait for ever.
    if ('clock' in setTimeout) await act(() => jest.advanceTimersByTimeAsync(1));
    const isLoading = network.running > 0 || (queryClient.isFetching() > 0 && network.held.size === 0);
    quietTurns = isLoading ? 0 : quietTurns + 1;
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
    const {first, stack} = findStack(options.shop);
    prepare(options);
    render(
      <AppAround {...options} routes={[...first, {name: tested, params}]}>
        {stack}
      </AppAround>,
    );
  } else {
    const [options] = rest as [AppOptions?];
    render(tested, {wrapper: createPlace(options)});
  }
  shortenMessages();
  await settle();
}

/** What the app shows to people like them, and what lies beneath every screen there. */
function findStack(shop: AppOptions['shop']) {
  if (!shop) return {first: [{name: 'Welcome'}], stack: <AuthNavigator routeName="Welcome" />};
  if (!('store' in shop)) return {first: [], stack: <SetupNavigator />};
  return {first: [{name: 'WelcomeTabs'}], stack: <MainStack />};
}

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
