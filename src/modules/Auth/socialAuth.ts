import {identity} from '@/platform/identity';

/** Accounts of Google and Apple. Signing in gives null when the user closes the chooser. */
export const socialAuth = {
  onGoogleButtonPress: () => identity.signInWithGoogle(),

  /** Apple tells a name only the first time. */
  async onAppleButtonPress(setName: (name: string) => void) {
    const credential = await identity.signInWithApple();
    if (credential?.fullName) setName(credential.fullName);
    return credential;
  },

  deleteAccount: () => identity.deleteAccount(),
  logout: () => identity.signOut(),
};
