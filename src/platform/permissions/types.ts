/** "limited" is a part of what was asked for; after "blocked" only the phone's settings help; "unavailable": the device has no such thing. */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type PermissionName =
  | 'camera'
  | 'contacts'
  | 'position'
  | 'tracking'
  /** Android only, up to version 10; later ones need no permission and answer "granted". */
  | 'writeStorage'
  /** Android only, from version 12 on; earlier ones answer "granted". */
  | 'bluetooth';

/** Android can show this before it asks. */
interface PermissionExplanation {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

export interface Permissions {
  /** Looks without asking the user. */
  check(name: PermissionName): Promise<PermissionAnswer>;
  request(name: PermissionName, explanation?: PermissionExplanation): Promise<PermissionAnswer>;
}
