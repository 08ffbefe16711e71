import {createListeners} from '@/platform/shared/createListeners';
import type {Account, Identity} from '@/platform/identity/types';

interface SignedIn {
  account: Account;
  token: string;
}

const listeners = createListeners<Account | null>();
let signedIn: SignedIn | null = null;

/** Signs somebody in on this device, or out. */
export function signIn(next: SignedIn | null) {
  const previous = signedIn;
  signedIn = next;
  if (previous?.account.uid !== next?.account.uid) listeners.notify(next?.account ?? null);
}

/** The identity service as the app sees it; tests sign in by `signIn`. */
export const identity: Identity = {
  ready: async () => identity.currentAccount(),
  currentAccount: () => signedIn?.account ?? null,
  onAccountChange(listener) {
    listener(identity.currentAccount());
    return listeners.add(listener);
  },
  getToken: async () => signedIn?.token ?? null,
  signInWithCustomToken: () => Promise.reject(new Error('Sign in by signIn')),
  signInWithGoogle: async () => null,
  isAppleAvailable: true,
  signInWithApple: async () => null,
  deleteAccount: async () => signIn(null),
  signOut: async () => signIn(null),
};
