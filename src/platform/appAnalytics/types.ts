type EventParameters = Record<string, unknown>;

/** Every call returns at once and never throws; events are sent later, in batches. */
export interface AppAnalytics {
  logEvent(name: string, parameters?: EventParameters): void;
  /** The service's own sign-up event. */
  logSignUp(parameters: {method: string}): void;
  /** The service's own login event. */
  logLogin(parameters: {method: string}): void;
  logScreenView(screen: {name: string; className: string}): void;
  setUserId(id: string | null): void;
  setUserProperties(properties: Record<string, string>): void;
}
