/** The identity platform's log of crashes, beside the crash reporter. */
export interface CrashLog {
  recordError(error: unknown): void;
  setUserId(id: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  /** Later errors carry neither the user's id nor the attributes. */
  forgetUser(): Promise<void>;
}
