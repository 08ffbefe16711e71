/*
 * Signs in within a browser. A set IDENTITY_URL sends Google sign-in to the local account chooser;
 * otherwise Firebase opens its popup. Both end in the same credential shape, or in null when the
 * window is closed without a choice.
 */
import {
  browserLocalPersistence,
  browserPopupRedirectResolver,
  GoogleAuthProvider,
  signInWithCredential,
  signInWithPopup,
} from 'firebase/auth';
import {buildConfiguration} from '../buildConfiguration';
import {chooseLocalAccount} from './chooseLocalAccount';
import {startAuth, toSocialCredential} from './startAuth';
import type {Identity} from './types';

export {signInWithCustomToken} from 'firebase/auth';

export const auth = startAuth(browserLocalPersistence);

export const signInWithGoogle: Identity['signInWithGoogle'] = async () => {
  if (buildConfiguration.IDENTITY_URL) {
    const idToken = await chooseLocalAccount('google.com');
    if (!idToken) return null;
    return toSocialCredential(await signInWithCredential(auth, GoogleAuthProvider.credential(idToken)));
  }
  try {
    return toSocialCredential(await signInWithPopup(auth, new GoogleAuthProvider(), browserPopupRedirectResolver));
  } catch (error) {
    // Closing the popup is no failure; other codes, such as that of a blocked popup, reach the
    // caller.
    if ((error as {code?: string}).code === 'auth/popup-closed-by-user') return null;
    throw error;
  }
};

export const signInWithApple: Identity['signInWithApple'] = async () => null;
