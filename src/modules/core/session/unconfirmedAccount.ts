import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';

const UNCONFIRMED_KEY = 'unconfirmed-account';

/** Remembers that the account at the identity service is still being checked, in case the app is closed meanwhile. */
export const unconfirmedAccount = {
  beginCheck: () => keyValueStorage.setItem(UNCONFIRMED_KEY, 'true'),
  endCheck: () => keyValueStorage.removeItem(UNCONFIRMED_KEY),

  /** At the next start nobody is let in by a check that never ended. */
  async signOut() {
    if (!(await keyValueStorage.getItem(UNCONFIRMED_KEY))) return;
    await identity.signOut();
    await keyValueStorage.removeItem(UNCONFIRMED_KEY);
  },
};
