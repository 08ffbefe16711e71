/** Messages that the identity platform shows over the app. */
export interface InAppMessaging {
  setSuppressed(isSuppressed: boolean): Promise<void>;
}
