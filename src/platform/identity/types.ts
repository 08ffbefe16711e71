export interface Account {
  uid: string;
  displayName: string | null;
  email: string | null;
  phoneNumber: string | null;
  photoURL: string | null;
  /** How the account signs in: "phone", "google.com", "apple.com"; empty for a custom token without a provider. */
  providerData: {providerId: string}[];
}

export interface SocialCredential {
  user: {uid: string};
  additionalUserInfo: {isNewUser: boolean};
  /** The name Apple gives, only the first time somebody uses the app. */
  fullName?: string;
}

/** Failures carry a `code` such as "auth/user-disabled" or "auth/network-request-failed". */
export interface Identity {
  /** Resolves once the account of the last run is known; wait for it before the first drawing. */
  ready(): Promise<Account | null>;
  /** The signed-in account, at once; null until `ready` has resolved. */
  currentAccount(): Account | null;
  /** Calls the listener with the present account and then at each sign-in and sign-out. Returns its removal. */
  onAccountChange(listener: (account: Account | null) => void): () => void;
  /** The bearer token for our back ends, renewed when it has run out. Null with nobody signed in, rejects when a renewal fails. */
  getToken(forceRenewal?: boolean): Promise<string | null>;
  signInWithCustomToken(token: string): Promise<void>;
  /** Null when the user closes the chooser. */
  signInWithGoogle(): Promise<SocialCredential | null>;
  isAppleAvailable: boolean;
  /** Null when the user closes the sheet or the device has no Apple sign-in. */
  signInWithApple(): Promise<SocialCredential | null>;
  /** Deletes the signed-in account at the identity service. */
  deleteAccount(): Promise<void>;
  /** Signs out here and of the Google client. */
  signOut(): Promise<void>;
}
