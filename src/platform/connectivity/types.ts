/** Watches the connection from the moment the module loads. */
export interface Connectivity {
  /** The latest known state; true until the first answer. */
  isConnected(): boolean;
  /** Asks the device now. */
  fetch(): Promise<boolean>;
  /** Calls the listener with the present state, once it is known, and at each change. Returns its removal. */
  addListener(listener: (isConnected: boolean) => void): () => void;
}
