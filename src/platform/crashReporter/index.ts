import type {CrashReporter, CrashUser} from './types';

type Reporter = typeof import('@sentry/react-native');

let reporter: Reporter | undefined;
let navigation: ReturnType<Reporter['reactNavigationIntegration']> | undefined;
let navigationContainer: unknown;
let user: CrashUser | null = null;

export const crashReporter: CrashReporter = {
  async start({dsn, environment, release, errorSampleRate, traceSampleRate, shouldSend}) {
    if (!dsn) return;
    const loaded = await import('@sentry/react-native');
    navigation = loaded.reactNavigationIntegration();
    loaded.init({
      dsn,
      environment,
      release,
      sampleRate: errorSampleRate,
      tracesSampleRate: traceSampleRate,
      integrations: [navigation],
      beforeSend: (event) => (shouldSend({tags: event.tags ?? {}}) ? event : null),
    });
    loaded.setUser(user);
    if (navigationContainer) navigation.registerNavigationContainer(navigationContainer);
    reporter = loaded;
  },
  captureException(error, context) {
    reporter?.captureException(error, context);
  },
  setUser(next) {
    user = next;
    reporter?.setUser(next);
  },
  // The reporter is large and comes after the first screen, too late to wrap what is drawn by then.
  wrapRoot: (Root) => Root,
  profile: (Component) => Component,
  registerNavigationContainer(container) {
    navigationContainer = container;
    navigation?.registerNavigationContainer(container);
  },
};
