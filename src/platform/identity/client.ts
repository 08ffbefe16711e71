/*
 * Starts Firebase Auth for the phone as soon as the module is loaded, and signs in with Google or
 * Apple. Both ways obtain an identity token from the provider, trade it for a Firebase sign-in on
 * the shared auth object and return the result in the app's own shape. They resolve to null when
 * the provider's step ends without a token to use.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {AppleAuthenticationScope, signInAsync} from 'expo-apple-authentication';
import {applicationId} from 'expo-application';
import {AuthRequest, exchangeCodeAsync} from 'expo-auth-session';
import {CryptoDigestAlgorithm, digestStringAsync, randomUUID} from 'expo-crypto';
import {initializeApp} from 'firebase/app';
import {
  connectAuthEmulator,
  getAdditionalUserInfo,
  getReactNativePersistence,
  GoogleAuthProvider,
  initializeAuth,
  OAuthProvider,
  signInWithCredential,
  type Persistence,
  type UserCredential,
} from 'firebase/auth';
import {Platform} from 'react-native';
import {buildConfiguration} from '../buildConfiguration';
import type {Identity, SocialCredential} from './types';

export {signInWithCustomToken} from 'firebase/auth';

// The library's types leave out what only its phone build has.
declare module 'firebase/auth' {
  export function getReactNativePersistence(storage: typeof AsyncStorage): Persistence;
}

const GOOGLE = {
  authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: 'https://oauth2.googleapis.com/token',
};

const {GOOGLE_CLIENT_ID_ANDROID, GOOGLE_CLIENT_ID_IOS, IDENTITY_API_KEY, IDENTITY_PROJECT, IDENTITY_URL} =
  buildConfiguration;

const app = initializeApp({
  apiKey: IDENTITY_API_KEY,
  projectId: IDENTITY_PROJECT,
  authDomain: `${IDENTITY_PROJECT}.firebaseapp.com`,
});

/**
 * Keeping the session in AsyncStorage lets it outlive a restart of the app. Nothing may send a
 * request through auth before the emulator address below is connected.
 */
export const auth = initializeAuth(app, {persistence: getReactNativePersistence(AsyncStorage)});
// Without an address of its own the service is the real one.
if (IDENTITY_URL) connectAuthEmulator(auth, IDENTITY_URL, {disableWarnings: true});

export const signInWithGoogle: Identity['signInWithGoogle'] = async () => {
  const clientId = Platform.OS === 'ios' ? GOOGLE_CLIENT_ID_IOS : GOOGLE_CLIENT_ID_ANDROID;
  if (!clientId) throw Object.assign(new Error('No Google client is set'), {code: 'auth/operation-not-allowed'});

  // The scheme is the app's own id, which leads the browser's answer back to this app. The code
  // exchange has to repeat exactly the same address.
  const redirectUri = `${applicationId}:/oauthredirect`;
  const extraParams = {prompt: 'select_account'};
  const request = new AuthRequest({clientId, redirectUri, scopes: ['openid', 'email', 'profile'], extraParams});
  const answer = await request.promptAsync(GOOGLE);
  if (answer.type !== 'success') return null;

  // The verifier belongs to the challenge sent with the request and proves that the same app began
  // the sign-in, so no client secret is needed here.
  const {idToken} = await exchangeCodeAsync(
    {clientId, redirectUri, code: answer.params.code!, extraParams: {code_verifier: request.codeVerifier ?? ''}},
    GOOGLE,
  );
  return toSocialCredential(await signInWithCredential(auth, GoogleAuthProvider.credential(idToken)));
};

export const signInWithApple: Identity['signInWithApple'] = async () => {
  const rawNonce = randomUUID();
  // Apple gets only the hash of the nonce and puts it into the token. Firebase gets the raw value
  // further down, hashes it and compares, so a token made for another sign-in is refused.
  const answer = await signInAsync({
    requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
    nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, rawNonce),
  }).catch((error) => {
    if (error.code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  });
  if (!answer?.identityToken) return null;

  const credential = new OAuthProvider('apple.com').credential({idToken: answer.identityToken, rawNonce});
  // Apple gives the name only at the first authorization, and either part may be missing: a given
  // name alone yields "Ana" with no stray space, and no name at all ends as undefined.
  const fullName = [answer.fullName?.givenName, answer.fullName?.familyName].filter(Boolean).join(' ');
  return toSocialCredential(await signInWithCredential(auth, credential), fullName || undefined);
};

const toSocialCredential = (credential: UserCredential, fullName?: string): SocialCredential => ({
  user: {uid: credential.user.uid},
  additionalUserInfo: {isNewUser: getAdditionalUserInfo(credential)?.isNewUser ?? false},
  fullName,
});
