export interface RemoteConfig {
  /** Sets what is read until a fetched value is active, and brings back the values activated in earlier runs. */
  setDefaults(defaults: Record<string, string | boolean>): Promise<void>;
  /** Fetches a new set unless the last one is younger than `cacheSeconds`; rejects when that fails. */
  fetch(cacheSeconds: number): Promise<void>;
  /** Makes the fetched set the one that is read. */
  activate(): Promise<void>;
  /** "" for an unknown key. */
  getText(key: string): string;
  /** 0 for an unknown key or a text that is no number. */
  getNumber(key: string): number;
}
