/** Reads the one-time code out of a text message. Android only. */
export interface SmsReader {
  isAvailable: boolean;
  /** A message ends with one of these so that Android hands it to the app; the first is the one to use. */
  getAppHashes(): Promise<string[]>;
  /** Waits for one message, for five minutes at most. */
  start(): Promise<void>;
  /** Returns the listener's removal. */
  addListener(listener: (message: string) => void): () => void;
}
