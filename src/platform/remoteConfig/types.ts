export interface RemoteConfig {
  /** Resolves once the values activated in earlier runs can be read; never rejects. */
  ready(): Promise<void>;
  /** Sets what is read for a name without an active value. */
  setDefaults(defaults: Record<string, string | boolean>): void;
  /** Fetches a new set unless the last one is younger than `cacheSeconds`; rejects when that fails. */
  fetch(cacheSeconds: number): Promise<void>;
  /** Makes the fetched set the one that is read. */
  activate(): Promise<void>;
  /** "" for an unknown key. */
  getText(key: string): string;
}
