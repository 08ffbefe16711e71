interface EngagementUser {
  firstName: string;
  lastName: string;
  phone: string;
  email: string;
}

/** The customer-engagement service: it decides from these events whom it writes to. */
export interface Engagement {
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  /** Counts a message that the service shows over the app as pressed, seen and answered with its first button. */
  reportInAppMessage(message: string): void;
  /** Null for nobody in particular. */
  changeUser(id: string | null): void;
  setUser(user: EngagementUser): void;
  /** Names this installation to other services; rejects when there is none. */
  getInstallTrackingId(): Promise<string>;
}
