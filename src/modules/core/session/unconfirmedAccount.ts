import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';

const {unconfirmedAccount: KEY} = STORAGE_KEYS;

/** Remembers that the account at the identity service is still being checked, in case the app is closed meanwhile. */
export const unconfirmedAccount = {
  beginCheck: () => keyValueStorage.setItem(KEY, 'true'),
  endCheck: () => keyValueStorage.removeItem(KEY),

  /** At the next start nobody is let in by a check that never ended. */
  async signOut() {
    if (!(await keyValueStorage.getItem(KEY))) return;
    await identity.signOut();
    await keyValueStorage.removeItem(KEY);
  },
};
