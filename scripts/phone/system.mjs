import {randomUUID} from 'node:crypto';
import {createContext, runInContext} from 'node:vm';

/** Runs the app's script as an Android phone does. What the app asks for and can do without is left undone. */
export function startApp(script, {manifest, viewManager}) {
  let loadEmitter;
  const emit = (event, ...details) => loadEmitter().emit(event, details);

  const phone = createContext({
    // The app puts functions of its own in there.
    console: {...console},
    ...{setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder},
    requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    // Keeps the engine's own promises, whose unhandled rejections Node.js reports.
    HermesInternal: {hasPromise: () => true},
    RN$Bridgeless: true,
    RN$registerCallableModule(name, load) {
      if (name === 'RCTDeviceEventEmitter') loadEmitter = load;
    },
    // What the app only logs comes here too, under a name of its own.
    RN$handleException(error) {
      if (error.name !== 'console.error') Promise.reject(error);
      return true;
    },
    nativeFabricUIManager: withAnyMethod(viewManager),
    nativeRuntimeScheduler: scheduler,
    nativeModuleProxy: offerModules(createModules(emit)),
    expo: createExpo(manifest),
  });
  phone.global = phone;

  runInContext(removeWhatHermesLacks, phone);
  runInContext(script, phone, {filename: 'app.js'});
  // Expo's own would need a system module that reads answers piece by piece.
  Object.defineProperty(phone, 'fetch', {value: fetch});
  phone.RN$AppRegistry.runApplication('TallimoApp', {rootTag: 1, initialProps: {}, fabric: true});
}

/** React does its work in turns, between which the phone gets to other things. */
const scheduler = {
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_scheduleCallback(priority, work) {
    const task = {work};
    const takeTurn = () => {
      task.work = task.work?.(false);
      if (task.work) setImmediate(takeTurn);
    };
    setImmediate(takeTurn);
    return task;
  },
  unstable_cancelCallback: (task) => (task.work = undefined),
};

/** Every module is there, but for those of development tools. */
const offerModules = (known) =>
  new Proxy(known, {
    get: (_, name) => (['ExpoGo', 'EXDevLauncher'].includes(name) ? undefined : withAnyMethod(known[name])),
  });

function withAnyMethod(known) {
  const module = {then: undefined, getConstants: () => ({}), addListener: () => ({remove() {}}), ...known};
  // Some of them are classes, which an arrow function can't be.
  return new Proxy(module, {get: (_, name) => (name in module ? module[name] : function () {})});
}

/** The system modules of React Native, by the names that it knows them by. */
function createModules(emit) {
  const stored = new Map();
  const read = (key) => [key, stored.get(key) ?? null];
  const screen = {width: 1080, height: 2340, scale: 3, fontScale: 1};

  return {
    DeviceInfo: {getConstants: () => ({Dimensions: {windowPhysicalPixels: screen, screenPhysicalPixels: screen}})},
    IntentAndroid: {getInitialURL: async () => null},
    NativeMicrotasksCxx: {queueMicrotask},
    NativePerformanceCxx: {now: () => performance.now()},
    Networking: {
      async sendRequest(method, url, id, headers, {string: body}) {
        const answer = await fetch(url, {method, headers, body});
        emit('didReceiveNetworkResponse', id, answer.status, Object.fromEntries(answer.headers), url);
        emit('didReceiveNetworkData', id, await answer.text());
        emit('didCompleteNetworkResponse', id, null, false);
      },
    },
    PlatformLocalStorage: {
      multiGet: (keys, answer) => answer(null, keys.map(read)),
      multiSet(entries, answer) {
        for (const [key, value] of entries) stored.set(key, value);
        answer(null);
      },
      multiRemove(keys, answer) {
        for (const key of keys) stored.delete(key);
        answer(null);
      },
    },
    RNCNetInfo: {getCurrentState: async () => ({type: 'wifi', isConnected: true})},
  };
}

/** The same for the packages of Expo. */
function createExpo(manifest) {
  class EventEmitter {}
  const modules = {
    ExpoCrypto: {randomUUID},
    ExpoLocalization: {
      getLocales: () => [{languageTag: 'es-CO'}],
      getCalendars: () => [{timeZone: 'America/Bogota'}],
    },
    ExponentConstants: {manifest},
    ExpoUpdates: {manifestString: undefined},
  };
  return {EventEmitter, SharedObject: EventEmitter, modules: offerModules(modules)};
}

/** Node.js has these, as browsers do, and phones don't. */
const removeWhatHermesLacks = `
  for (const [owner, names] of [
    [globalThis, 'FinalizationRegistry SharedArrayBuffer Atomics Iterator WebAssembly'],
    [Intl, 'Locale PluralRules ListFormat RelativeTimeFormat DisplayNames Segmenter DurationFormat supportedValuesOf'],
    [Intl.NumberFormat.prototype, 'formatRange formatRangeToParts'],
    [Intl.DateTimeFormat.prototype, 'formatRange formatRangeToParts'],
    [Array, 'fromAsync'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Promise, 'withResolvers try'],
    [RegExp, 'escape'],
    [String.prototype, 'isWellFormed toWellFormed'],
    [Set.prototype, 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom'],
    [[].values().__proto__.__proto__, 'map filter take drop flatMap reduce toArray forEach some every find'],
  ]) {
    for (const name of names.split(' ')) delete owner[name];
  }
`;
