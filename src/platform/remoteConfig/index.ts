import {buildConfiguration} from '../buildConfiguration';
import {keyValueStorage} from '../keyValueStorage';
import {isYoung} from '../shared/isYoung';
import {requestJson} from '../shared/requestJson';
import type {RemoteConfig} from './types';

type Values = Record<string, string>;

const ACTIVE_KEY = 'platform:remoteConfig';

let defaults: Values = {};
let active: Values = {};
let fetched: {values: Values; at: number} | undefined;
let restoring: Promise<void> | undefined;

const toTexts = (values: Record<string, unknown>): Values =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

async function restore() {
  const stored = await keyValueStorage.getItem(ACTIVE_KEY);
  if (!stored) return;
  fetched = JSON.parse(stored) as {values: Values; at: number};
  active = fetched.values;
}

const ready: RemoteConfig['ready'] = () => {
  // Values that can't be read are fetched anew.
  restoring ??= restore().catch(() => {});
  return restoring;
};

export const remoteConfig: RemoteConfig = {
  ready,
  setDefaults(values) {
    defaults = toTexts(values);
  },
  async fetch(cacheSeconds) {
    await ready();
    if (fetched && isYoung(fetched.at, cacheSeconds * 1000)) return;
    const values = await requestJson<Record<string, unknown>>(buildConfiguration.REMOTE_CONFIG_URL);
    fetched = {values: toTexts(values), at: Date.now()};
  },
  async activate() {
    if (!fetched || fetched.values === active) return;
    active = fetched.values;
    await keyValueStorage.setItem(ACTIVE_KEY, JSON.stringify(fetched));
  },
  getText: (key) => active[key] ?? defaults[key] ?? '',
};
