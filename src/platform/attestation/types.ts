/** Proves to our back ends that a request comes from the real app. */
export interface Attestation {
  start(): Promise<void>;
  /** Goes in a header of each request for a one-time code; rejects when the service gives none. */
  getToken(): Promise<string>;
}
