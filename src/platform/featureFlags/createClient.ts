import {inTime} from '../shared/inTime';
import type {LoadedClient} from './openClient';
import type {FlagAttributes, FlagClient} from './types';

const READY_TIMEOUT = 10_000;
const FIRST_WAIT = 2_000;
const LONGEST_WAIT = 30_000;
const UNKNOWN = 'control';

/** Answers for a client that is still being opened, and then passes everything on to it. */
export function createClient(open: () => Promise<LoadedClient>): FlagClient {
  let client: LoadedClient | undefined;
  let isDestroyed = false;

  /** Asks until the service has answered. */
  async function openAtLast(wait = FIRST_WAIT): Promise<LoadedClient> {
    try {
      return await open();
    } catch (error) {
      await new Promise((resolve) => setTimeout(resolve, wait));
      if (isDestroyed) throw error;
      return openAtLast(Math.min(wait * 2, LONGEST_WAIT));
    }
  }

  const opened = openAtLast().then((loaded) => {
    if (isDestroyed) loaded.destroy();
    else client = loaded;
  });
  const ready = inTime(opened, READY_TIMEOUT);
  // Whoever needs to know asks `ready`.
  ready.catch(() => {});

  const given = (attributes: FlagAttributes = {}) =>
    Object.fromEntries(
      Object.entries(attributes).flatMap(([name, value]) => (value === undefined ? [] : [[name, value]])),
    );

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
