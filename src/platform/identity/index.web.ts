import {createListeners} from '../shared/createListeners';
import {isYoung} from '../shared/isYoung';
import {readStored} from '../shared/readStored';
import {askAccounts, askForToken, getCode, withdrawToken} from './askIdentityService';
import {chooseLocalAccount} from './chooseLocalAccount';
import type {Account, Identity} from './types';

interface Session {
  account: Account;
  renewalToken: string;
}

interface Tokens {
  idToken: string;
  refreshToken: string;
}

interface AccountRecord {
  localId: string;
  displayName?: string;
  email?: string;
  phoneNumber?: string;
  photoUrl?: string;
  providerUserInfo?: {providerId: string}[];
}

const SESSION_KEY = 'platform:session';
// The service's tokens last an hour.
const TOKEN_LIFETIME = 55 * 60 * 1000;

const listeners = createListeners<Account | null>();
const readSession = () => readStored<Session>(localStorage.getItem(SESSION_KEY));

let session = readSession();
let token: {text: string; date: number} | undefined;
let renewal: Promise<string> | undefined;
let firstToken: Promise<string> | undefined;

function setSession(next: Session | null) {
  if (next) localStorage.setItem(SESSION_KEY, JSON.stringify(next));
  else localStorage.removeItem(SESSION_KEY);
  takeSession(next);
}

function takeSession(next: Session | null) {
  const previous = session;
  session = next;
  if (next?.account.uid === previous?.account.uid) return;
  token = undefined;
  renewal = undefined;
  firstToken = undefined;
  listeners.notify(next?.account ?? null);
}

function readAgain() {
  const next = readSession();
  // A tab that was asleep may miss the sign-out in between, and still show the books of the one before.
  if (session && next && next.account.uid !== session.account.uid) {
    isOutdated = true;
    window.location.reload();
  } else takeSession(next);
}

// Somebody signed in or out in another tab.
window.addEventListener('storage', ({key}) => {
  if (key === SESSION_KEY || key === null) readAgain();
});
// "Back" can wake a page as it was left, with whoever was signed in then.
window.addEventListener('pageshow', readAgain);

// A form that was begun belongs to somebody who has gone, so it asks nobody. The first listener is heard first.
let isOutdated = false;
window.addEventListener('beforeunload', (event) => {
  if (isOutdated) event.stopImmediatePropagation();
});

async function renewToken(renewed: Session) {
  try {
    const {id_token: text, refresh_token: renewalToken} = await askForToken(renewed.renewalToken);
    if (session?.account.uid === renewed.account.uid) {
      setSession({...session, renewalToken});
      token = {text, date: Date.now()};
    }
    return text;
  } catch (error) {
    const isAccountGone = ['auth/user-disabled', 'auth/user-token-expired'].includes(getCode(error) ?? '');
    if (isAccountGone && session?.account.uid === renewed.account.uid) setSession(null);
    throw error;
  }
}

/** Requests that come together share one renewal. */
function startRenewal(renewed: Session) {
  const started = renewToken(renewed).finally(() => {
    if (renewal === started) renewal = undefined;
  });
  renewal = started;
  return started;
}

async function startSession({idToken, refreshToken}: Tokens) {
  const {users} = await askAccounts<{users: AccountRecord[]}>('lookup', {idToken});
  const account = toAccount(users[0]!);
  setSession({account, renewalToken: refreshToken});
  token = {text: idToken, date: Date.now()};
  return account;
}

interface ProviderAnswer extends Tokens {
  isNewUser?: boolean;
  fullName?: string;
}

async function signInWithProvider(providerId: string) {
  const credential = await chooseLocalAccount(providerId);
  if (!credential) return null;

  const postBody = new URLSearchParams({providerId, id_token: credential}).toString();
  const requestUri = window.location.origin;
  const answer = await askAccounts<ProviderAnswer>('signInWithIdp', {postBody, requestUri});
  const {uid} = await startSession(answer);
  return {user: {uid}, additionalUserInfo: {isNewUser: answer.isNewUser ?? false}, fullName: answer.fullName};
}

// The first request of a signed-in person needs a token, so it is asked for while the app still loads.
if (session) firstToken = startRenewal(session);
firstToken?.catch(() => {});

export const identity: Identity = {
  ready: async () => session?.account ?? null,
  currentAccount: () => session?.account ?? null,
  onAccountChange(listener) {
    listener(session?.account ?? null);
    return listeners.add(listener);
  },
  async getToken(forceRenewal) {
    if (!session) return null;
    const first = firstToken;
    firstToken = undefined;
    if (first) return first.catch(() => session && startRenewal(session));
    if (renewal) return renewal;
    if (!forceRenewal && token && isYoung(token.date, TOKEN_LIFETIME)) return token.text;
    return startRenewal(session);
  },
  async signInWithCustomToken(customToken) {
    await startSession(await askAccounts<Tokens>('signInWithCustomToken', {token: customToken}));
  },
  signInWithGoogle: () => signInWithProvider('google.com'),
  isAppleAvailable: true,
  signInWithApple: () => signInWithProvider('apple.com'),
  async deleteAccount() {
    await askAccounts('delete', {idToken: await identity.getToken()});
    setSession(null);
  },
  async signOut() {
    if (session) withdrawToken(session.renewalToken);
    setSession(null);
  },
};

const toAccount = (record: AccountRecord): Account => ({
  uid: record.localId,
  displayName: record.displayName ?? null,
  email: record.email ?? null,
  phoneNumber: record.phoneNumber ?? null,
  photoURL: record.photoUrl ?? null,
  providerData: record.providerUserInfo?.map(({providerId}) => ({providerId})) ?? [],
});
