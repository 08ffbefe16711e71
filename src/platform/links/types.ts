export interface Links {
  /** What the app's own links begin with: "tallimo://" and the address of the link host. */
  prefixes: string[];
  /** The link that launched the app. */
  getLaunchLink(): Promise<string | null>;
  /** Links that arrive later, the app's own that are opened from inside it included. Returns the listener's removal. */
  addListener(listener: (link: string) => void): () => void;
  canOpen(link: string): Promise<boolean>;
  /** Hands one of the app's own links to the listeners and any other to the system; rejects when nothing can open it. */
  open(link: string): Promise<void>;
  /** The app's page in the phone's settings. */
  openSettings(): Promise<void>;
}
