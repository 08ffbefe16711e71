export interface ProductAnalytics {
  /** Starts the service; events logged before are kept for it. */
  start(key: string, options?: {useAdvertisingId?: boolean}): void;
  /** Null while the service hasn't started. */
  getDeviceId(): Promise<string | null>;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  setUserId(id: string | null): void;
  /** Properties of the user: `setOnce` keeps an earlier value, `set` replaces it. */
  identify(properties: {setOnce?: Record<string, string>; set?: Record<string, string>}): void;
}
