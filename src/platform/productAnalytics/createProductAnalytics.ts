/*
 * Wraps Amplitude so that callers can log before it is loaded. `client` is a chain of promises
 * that begins by waiting for a key: `start` delivers it, the library is loaded and initialised,
 * and each event, user id or identify call is a further link, run in the order of the calls.
 */
import {buildConfiguration} from '../buildConfiguration';
import {getInstallationId} from '../shared/getInstallationId';
import type {ProductAnalytics} from './types';

type Client = typeof import('@amplitude/analytics-react-native');

const {COLLECTOR_URL} = buildConfiguration;

/** Unsent events wait in memory: on the device they would outlast the session of the user they tell about. */
const noStorage = {
  isEnabled: async () => true,
  get: async () => undefined,
  getRaw: async () => undefined,
  set: async () => {},
  remove: async () => {},
  reset: async () => {},
};

export function createProductAnalytics(getAdvertisingId: () => string | null): ProductAnalytics {
  let deviceId = getInstallationId();
  // The promise below replaces this at once with its resolver, before the returned object can be
  // used.
  let start: (key: string) => void = () => {};

  // What is asked for before the client is there waits for it, in order.
  let client = new Promise<string>((resolve) => {
    start = resolve;
  }).then(async (key) => {
    const loaded = await import('@amplitude/analytics-react-native');
    const options = {
      deviceId: await deviceId,
      serverUrl: COLLECTOR_URL ? `${COLLECTOR_URL}/product-analytics` : undefined,
      storageProvider: noStorage,
    };
    await loaded.init(key, undefined, options).promise;
    return loaded;
  });

  const whenStarted = (action: (loaded: Client) => void) => {
    // Each link hands the client on to the next. If loading or initialising fails, the chain stays
    // rejected and later actions don't run.
    client = client.then((loaded) => {
      action(loaded);
      return loaded;
    });
    // Keeps a failure from being reported as unhandled; `client` itself stays rejected.
    client.catch(() => {});
  };

  return {
    start(key, {useAdvertisingId = false} = {}) {
      const advertisingId = useAdvertisingId ? getAdvertisingId() : null;
      // `deviceId` is awaited only after the key has arrived, so `init` gets this id. Whoever
      // called `getDeviceId` earlier has the one of the installation.
      if (advertisingId) deviceId = Promise.resolve(advertisingId);
      // A promise resolves once, so a second key is ignored.
      start(key);
    },
    getDeviceId: () => deviceId,
    logEvent: (name, parameters) => whenStarted(({track}) => track(name, parameters)),
    setUserId: (id) => whenStarted(({setUserId}) => setUserId(id ?? undefined)),
    identify: (properties) =>
      whenStarted(({identify, Identify}) => {
        const changes = new Identify();
        Object.entries(properties.setOnce ?? {}).forEach(([name, value]) => changes.setOnce(name, value));
        Object.entries(properties.set ?? {}).forEach(([name, value]) => changes.set(name, value));
        identify(changes);
      }),
  };
}
