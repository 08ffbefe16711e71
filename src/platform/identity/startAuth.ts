import {initializeApp} from 'firebase/app';
import {
  connectAuthEmulator,
  getAdditionalUserInfo,
  initializeAuth,
  type Persistence,
  type UserCredential,
} from 'firebase/auth';
import {buildConfiguration} from '../buildConfiguration';
import type {SocialCredential} from './types';

const {IDENTITY_API_KEY, IDENTITY_PROJECT, IDENTITY_URL} = buildConfiguration;

export function startAuth(persistence: Persistence) {
  const app = initializeApp({
    apiKey: IDENTITY_API_KEY,
    projectId: IDENTITY_PROJECT,
    authDomain: `${IDENTITY_PROJECT}.firebaseapp.com`,
  });
  const auth = initializeAuth(app, {persistence});
  // Without an address of its own the service is the real one.
  if (IDENTITY_URL) connectAuthEmulator(auth, IDENTITY_URL, {disableWarnings: true});
  return auth;
}

export const toSocialCredential = (credential: UserCredential, fullName?: string): SocialCredential => ({
  user: {uid: credential.user.uid},
  additionalUserInfo: {isNewUser: getAdditionalUserInfo(credential)?.isNewUser ?? false},
  fullName,
});
