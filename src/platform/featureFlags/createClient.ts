import type {LoadedClient} from './openClient';
import type {FlagAttributes, FlagClient} from './types';

const READY_TIMEOUT_MS = 10_000;
const UNKNOWN = 'control';

/** Answers for a client that is still being opened, and then passes everything on to it. */
export function createClient(opening: Promise<LoadedClient>): FlagClient {
  let client: LoadedClient | undefined;
  let isDestroyed = false;

  const opened = opening.then((loaded) => {
    if (isDestroyed) loaded.destroy();
    else client = loaded;
  });
  const ready = new Promise<void>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The feature flags took too long')), READY_TIMEOUT_MS);
    opened.then(resolve, reject).finally(() => clearTimeout(timer));
  });
  // Whoever needs to know asks `ready`.
  ready.catch(() => {});

  const given = (attributes: FlagAttributes = {}) =>
    Object.fromEntries(Object.entries(attributes).flatMap(([name, value]) => (value === undefined ? [] : [[name, value]])));

  return {
    ready: () => ready,
    onReady(listener) {
      let isListening = true;
      opened.then(
        () => isListening && !isDestroyed && listener(),
        () => {},
      );
      return () => {
        isListening = false;
      };
    },
    getTreatment: (name, attributes) => client?.getTreatment(name, given(attributes)) ?? UNKNOWN,
    getTreatments: (names, attributes) =>
      client?.getTreatments(names, given(attributes)) ?? Object.fromEntries(names.map((name) => [name, UNKNOWN])),
    getTreatmentWithConfig: (name, attributes) =>
      client?.getTreatmentWithConfig(name, given(attributes)) ?? {treatment: UNKNOWN, config: null},
    destroy() {
      isDestroyed = true;
      client?.destroy();
      client = undefined;
    },
  };
}
