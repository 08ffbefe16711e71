export interface EngagementUser {
  firstName: string;
  lastName: string;
  phone: string;
  email: string;
}

/** The customer-engagement service: it decides from these events whom it writes to. */
export interface Engagement {
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  changeUser(id: string): void;
  setUser(user: EngagementUser): void;
  /** Names this installation to other services; rejects when there is none. */
  getInstallTrackingId(): Promise<string>;
}
