export interface Position {
  /** Reads the position once; rejects without the "position" permission. */
  getCurrent(): Promise<{latitude: number; longitude: number}>;
}
