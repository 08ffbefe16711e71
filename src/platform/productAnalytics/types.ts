type UserProperties = Record<string, string | number | boolean>;

export interface ProductAnalytics {
  /** Starts the service; what was logged before goes out then. */
  start(key: string, options?: {useAdvertisingId?: boolean}): void;
  getDeviceId(): Promise<string | null>;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  setUserId(id: string | null): void;
  /** Properties of the user: `setOnce` keeps an earlier value, `set` replaces it. */
  identify(properties: {setOnce?: UserProperties; set?: UserProperties}): void;
}
