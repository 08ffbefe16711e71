/** Its operations are named so that Zustand's `persist` and the query cache's persister take it as it is. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** Removes all that the app has stored; what the platform layer keeps for itself stays. */
  clear(): Promise<void>;
}
