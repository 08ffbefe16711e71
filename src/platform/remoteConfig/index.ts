import {buildConfiguration} from '../buildConfiguration';
import {keyValueStorage} from '../keyValueStorage';
import {requestJson} from '../shared/requestJson';
import type {RemoteConfig} from './types';

type Values = Record<string, string>;

const ACTIVE_KEY = 'platform:remoteConfig';

let defaults: Values = {};
let active: Values = {};
let fetched: {values: Values; at: number} | undefined;

const toTexts = (values: Record<string, unknown>): Values =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

const getText = (key: string) => active[key] ?? defaults[key] ?? '';

export const remoteConfig: RemoteConfig = {
  async setDefaults(values) {
    defaults = toTexts(values);
    const stored = await keyValueStorage.getItem(ACTIVE_KEY);
    if (!stored || fetched) return;
    fetched = JSON.parse(stored) as {values: Values; at: number};
    active = fetched.values;
  },
  async fetch(cacheSeconds) {
    if (fetched && Date.now() - fetched.at < cacheSeconds * 1000) return;
    const values = await requestJson<Record<string, unknown>>(buildConfiguration.REMOTE_CONFIG_URL);
    fetched = {values: toTexts(values), at: Date.now()};
  },
  async activate() {
    if (!fetched || fetched.values === active) return;
    active = fetched.values;
    await keyValueStorage.setItem(ACTIVE_KEY, JSON.stringify(fetched));
  },
  getText,
  getNumber: (key) => Number(getText(key)) || 0,
};
