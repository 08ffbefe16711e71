interface AttributionOptions {
  key: string;
  secret: string;
  userId?: string;
  /** Names a web page. */
  productId?: string;
  /** Apple's ad-network attribution. */
  adNetworkAttribution?: boolean;
  /** Takes each link that the service resolves; `deeplink` is percent-encoded. */
  onLink?: (params: {deeplink: string}) => void;
}

/** Tells which campaign brought somebody to the app. */
export interface Attribution {
  start(options: AttributionOptions): Promise<void>;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  setUserId(id: string): void;
  clearUserId(): void;
  /** Without a name it is the service's plain revenue event. */
  logRevenue(revenue: {name?: string; currency?: string; amount: number; purchase?: unknown}): void;
  /** The push token, by which the service notices that the app was removed. */
  setUninstallToken(token: string): void;
  stopAllTracking(): void;
}
