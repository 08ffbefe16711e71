import {act} from '@testing-library/react-native';
import type {FeatureFlags, FlagAttributes, FlagClient} from '@/platform/featureFlags/types';

const createState = () => ({
  treatments: {} as Record<string, string>,
  /** What goes with every treatment. */
  config: null as string | null,
  evaluations: [] as (FlagAttributes | undefined)[],
  /** Traffic keys of the clients that were opened, and of those that were closed again. */
  opened: [] as string[],
  destroyed: [] as string[],
  waiting: [] as (() => void)[],
});

/** What the flag service below answers with, and what it was asked. */
export const lateFlags = createState();

export const resetLateFlags = () => Object.assign(lateFlags, createState());

export const loadFlags = () => act(() => lateFlags.waiting.forEach((load) => load()));

function createClient(trafficKey: string): FlagClient {
  const listeners = new Set<() => void>();
  let isReady = false;
  lateFlags.waiting.push(() => {
    isReady = true;
    listeners.forEach((listener) => listener());
  });
  const read = (name: string, attributes?: FlagAttributes) => {
    lateFlags.evaluations.push(attributes);
    return (isReady && lateFlags.treatments[name]) || 'control';
  };

  return {
    ready: async () => {},
    onReady(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getTreatment: read,
    getTreatments: (names, attributes) => Object.fromEntries(names.map((name) => [name, read(name, attributes)])),
    getTreatmentWithConfig: (name, attributes) => ({treatment: read(name, attributes), config: lateFlags.config}),
    destroy: () => lateFlags.destroyed.push(trafficKey),
  };
}

/** A flag service whose flags arrive when a test says so: `jest.mock` puts this file in its place. */
export const featureFlags: FeatureFlags = {
  createFactory({trafficKey}) {
    const clients = new Map<string, FlagClient>();
    return {
      client(key = trafficKey) {
        const client = clients.get(key) ?? createClient(key);
        if (!clients.has(key)) lateFlags.opened.push(key);
        clients.set(key, client);
        return client;
      },
    };
  },
};
