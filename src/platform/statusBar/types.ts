export interface StatusBar {
  /** Colour behind the clock and the signs, and whether those are dark on it. */
  set(look: {backgroundColor: string; content: 'dark' | 'light'}): void;
}
