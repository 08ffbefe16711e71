/** Small secrets, encrypted by the phone. A browser has no such place: there they last until the page is closed. */
export interface ProtectedStorage {
  get(name: string): Promise<string | null>;
  set(name: string, value: string): Promise<void>;
  remove(name: string): Promise<void>;
}
