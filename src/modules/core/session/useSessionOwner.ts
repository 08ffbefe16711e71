import {useEffect, useSyncExternalStore} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {endSession} from './endSession';

/** Whose data the device holds; it goes with that data when the session ends. */
const OWNER_KEY = 'session-owner';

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
      ? keyValueStorage.setItem(OWNER_KEY, uid)
      : keyValueStorage.getItem(OWNER_KEY).then((owner) => (owner ? endSession() : undefined));
    following.catch(() => {});
  }, [uid, registered]);
}
