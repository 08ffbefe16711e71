import {useEffect, useSyncExternalStore} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {endSession} from './endSession';

/**
 * Ends the session of an account that went without a sign-out here: closed by the service, even before its user was
 * loaded, or left in another tab.
 */
export function useSessionOwner() {
  const {registered} = useGlobalContext();
  const uid = useSyncExternalStore(identity.onAccountChange, () => identity.currentAccount()?.uid);

  useEffect(() => {
    // An account that the back end has yet to confirm has no session, and may be turned away.
    if (!registered) return;

    const following = uid
      ? keyValueStorage.setItem(STORAGE_KEYS.sessionOwner, uid)
      : keyValueStorage.getItem(STORAGE_KEYS.sessionOwner).then((owner) => (owner ? endSession() : undefined));
    following.catch(() => {});
  }, [uid, registered]);
}
