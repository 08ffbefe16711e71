import {askAccounts} from '@/platform/identity/askIdentityService';
import type {Account, Identity} from '@/platform/identity/types';
import {createListeners} from '@/platform/shared/createListeners';

interface SignedIn {
  account: Account;
  token: string;
}

const nobody = {displayName: null, email: null, phoneNumber: null, photoURL: null, providerData: []};

const listeners = createListeners<Account | null>();
let signedIn: SignedIn | null = null;

/** Signs somebody in on this device, or out; a mere id will do where no back end is asked. */
export function signIn(next: SignedIn | string | null) {
  const previous = signedIn;
  signedIn = typeof next === 'string' ? {account: {...nobody, uid: next}, token: `token of ${next}`} : next;
  if (previous?.account.uid !== signedIn?.account.uid) listeners.notify(signedIn?.account ?? null);
}

/** The identity service as the app sees it. */
export const identity: Identity = {
  ready: async () => identity.currentAccount(),
  currentAccount: () => signedIn?.account ?? null,
  onAccountChange(listener) {
    listener(identity.currentAccount());
    return listeners.add(listener);
  },
  getToken: async () => signedIn?.token ?? null,
  async signInWithCustomToken(token) {
    const {idToken} = await askAccounts<{idToken: string}>('signInWithCustomToken', {token});
    const {users} = await askAccounts<{users: {localId: string; phoneNumber?: string}[]}>('lookup', {idToken});
    const {localId: uid, phoneNumber = null} = users[0]!;
    signIn({account: {...nobody, uid, phoneNumber, providerData: [{providerId: 'phone'}]}, token: idToken});
  },
  signInWithGoogle: async () => null,
  isAppleAvailable: true,
  signInWithApple: async () => null,
  deleteAccount: async () => signIn(null),
  signOut: async () => signIn(null),
};
