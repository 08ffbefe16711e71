/*
 * Keeps who is signed in and loads the Firebase client only when it is needed. The first answer
 * comes from key-value storage; if it names an account, the client starts in the background, and
 * its reports go through setAccount, which saves changes and tells the listeners. The state lives
 * in module variables, so all callers share one account and one client.
 */
import type {User} from 'firebase/auth';
import {Platform} from 'react-native';
import {keyValueStorage} from '../keyValueStorage';
import {createListeners} from '../shared/createListeners';
import {readStored} from '../shared/readStored';
import {withdrawToken} from './askIdentityService';
import type {Account, Identity} from './types';

// The account of the last run is remembered here as well, so that the first screen needs
// neither the identity client, which is large, nor the network to know who is signed in.
const ACCOUNT_KEY = 'platform:account';

const listeners = createListeners<Account | null>();
let account: Account | null = null;
let isKnown = false;
let firstAccount: Promise<void> | undefined;
let client: Promise<typeof import('./client')> | undefined;

/**
 * isKnown tells "nobody" from "not read yet", as account is null in both cases and the first null
 * must still be announced. An unchanged account is neither saved nor announced again.
 */
function setAccount(user: User | null) {
  const next = user && toAccount(user);
  if (isKnown && JSON.stringify(next) === JSON.stringify(account)) return;
  account = next;
  isKnown = true;
  const saved = next
    ? keyValueStorage.setItem(ACCOUNT_KEY, JSON.stringify(next))
    : keyValueStorage.removeItem(ACCOUNT_KEY);
  saved.catch(() => {});
  listeners.notify(next);
}

function getClient() {
  // Simultaneous callers share one start, and a failed start is forgotten so that the next call
  // tries again.
  client ??= startClient().catch((error) => {
    client = undefined;
    throw error;
  });
  return client;
}

async function startClient() {
  const started = await import('./client');
  // Until the library has restored its session, currentUser is null and getToken would take a
  // signed-in user for nobody.
  await started.auth.authStateReady();
  started.auth.onAuthStateChanged(setAccount);
  return started;
}

async function readFirstAccount() {
  const stored = await keyValueStorage.getItem(ACCOUNT_KEY).catch(() => null);
  // A sign-in may have finished while the storage was being read; its account is newer and must
  // stay.
  if (!isKnown) {
    account = readStored<Account>(stored);
    isKnown = true;
    listeners.notify(account);
  }
  // An account that was closed meanwhile shows once the service has been asked.
  if (account) getClient().catch(() => {});
}

async function ready() {
  firstAccount ??= readFirstAccount();
  await firstAccount;
  return account;
}

async function signInWith(method: 'signInWithGoogle' | 'signInWithApple') {
  const {auth, [method]: signIn} = await getClient();
  const credential = await signIn();
  if (credential) setAccount(auth.currentUser);
  return credential;
}

export const identity: Identity = {
  ready,
  currentAccount: () => account,
  onAccountChange(listener) {
    // When nothing is known yet, ready() announces the account only after an await, by which time
    // the listener has been added below.
    if (isKnown) listener(account);
    else ready();
    return listeners.add(listener);
  },
  async getToken(forceRenewal) {
    if (!(await ready())) return null;
    const {auth} = await getClient();
    return auth.currentUser ? auth.currentUser.getIdToken(forceRenewal) : null;
  },
  async signInWithCustomToken(token) {
    const {auth, signInWithCustomToken} = await getClient();
    const {user} = await signInWithCustomToken(auth, token);
    setAccount(user);
  },
  signInWithGoogle: () => signInWith('signInWithGoogle'),
  isAppleAvailable: Platform.OS === 'ios',
  signInWithApple: () => signInWith('signInWithApple'),
  async deleteAccount() {
    const {auth} = await getClient();
    await auth.currentUser?.delete();
    setAccount(null);
  },
  async signOut() {
    const {auth} = await getClient();
    // Has to come before auth.signOut(), which clears currentUser and the renewal token with it.
    // It is not awaited, so a slow connection does not hold up the sign-out.
    if (auth.currentUser) withdrawToken(auth.currentUser.refreshToken);
    await auth.signOut();
    setAccount(null);
  },
};

const toAccount = ({uid, displayName, email, phoneNumber, photoURL, providerData}: User): Account => ({
  uid,
  displayName,
  email,
  phoneNumber,
  photoURL,
  providerData: providerData.map(({providerId}) => ({providerId})),
});
