import {
  browserLocalPersistence,
  browserPopupRedirectResolver,
  GoogleAuthProvider,
  signInWithCredential,
  signInWithPopup,
} from 'firebase/auth';
import {buildConfiguration} from '../buildConfiguration';
import {startAuth, toSocialCredential} from './startAuth';
import type {Identity} from './types';

export {signInWithCustomToken} from 'firebase/auth';

export const auth = startAuth(browserLocalPersistence);

/** The local back end takes an unsigned record in place of Google's token. */
async function signInWithLocalGoogle() {
  const email = window.prompt('Google', 'ana.ruiz@example.com');
  if (!email) return null;
  const token = JSON.stringify({sub: email, email, email_verified: true, name: email.split('@')[0]});
  return toSocialCredential(await signInWithCredential(auth, GoogleAuthProvider.credential(token)));
}

export const signInWithGoogle: Identity['signInWithGoogle'] = async () => {
  if (buildConfiguration.IDENTITY_URL) return signInWithLocalGoogle();
  try {
    return toSocialCredential(
      await signInWithPopup(auth, new GoogleAuthProvider(), browserPopupRedirectResolver),
    );
  } catch (error) {
    if ((error as {code?: string}).code === 'auth/popup-closed-by-user') return null;
    throw error;
  }
};

export const signInWithApple: Identity['signInWithApple'] = async () => null;
