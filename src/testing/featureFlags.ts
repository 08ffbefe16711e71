import type {FeatureFlags, FlagClient} from '@/platform/featureFlags/types';
import {createSwitches} from '../../local-backend/services/switches';

/** On, off, or the name of a variant. */
export type TestFlags = Record<string, boolean | string>;

let flags: TestFlags = {};

/** Sets flags by name; the others are as the local back end has them. */
export function setFlags(next: TestFlags) {
  flags = next;
}

const standard = createSwitches().flags;

function evaluate(name: string) {
  const flag = flags[name];
  if (flag === undefined) return standard[name] ?? 'control';
  if (typeof flag === 'string') return flag;
  return flag ? 'on' : 'off';
}

const client: FlagClient = {
  ready: async () => {},
  onReady(listener) {
    listener();
    return () => {};
  },
  getTreatment: evaluate,
  getTreatments: (names) => Object.fromEntries(names.map((name) => [name, evaluate(name)])),
  getTreatmentWithConfig: (name) => ({treatment: evaluate(name), config: null}),
  destroy: () => {},
};

/** The flag service as the app sees it, with its flags loaded. */
export const featureFlags: FeatureFlags = {createFactory: () => ({client: () => client})};
