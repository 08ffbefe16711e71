export type AppActivity = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppActivity;
  /** Returns the listener's removal. */
  addListener(listener: (activity: AppActivity) => void): () => void;
}
