import {t} from 'i18next';
import {useEffect, useRef, useSyncExternalStore} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {useToastStore} from '@/modules/core/toast/useToast';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {endSession, isSessionEnding} from './endSession';

let isSignedOutHere = false;

const followAccount = (onChange: () => void) => {
  let isFollowed = false;
  const stop = identity.onAccountChange(() => {
    // The first call comes at once and tells of no change.
    isSignedOutHere = isFollowed && isSessionEnding();
    onChange();
  });
  isFollowed = true;
  return stop;
};

/**
 * Ends the session of an account that went without a sign-out here, and says so: closed by the service, even before its
 * user was loaded, or left in another tab.
 */
export function useSessionOwner() {
  const {registered} = useGlobalContext();
  const uid = useSyncExternalStore(followAccount, () => identity.currentAccount()?.uid);
  const wasSignedIn = useRef(false);

  useEffect(() => {
    // An account that the back end has yet to confirm has no session, and may be turned away.
    if (!registered) return;

    const following = uid
      ? keyValueStorage.setItem(STORAGE_KEYS.sessionOwner, uid)
      : endWithoutAccount({wasOpen: wasSignedIn.current, isTold: isSignedOutHere});
    following.catch(() => {});
    wasSignedIn.current = Boolean(uid);
  }, [uid, registered]);
}

async function endWithoutAccount({wasOpen, isTold}: {wasOpen: boolean; isTold: boolean}) {
  if (isTold) return;
  // Another tab that signed out has cleared the storage of this one too, but not its memory.
  if (!wasOpen && !(await keyValueStorage.getItem(STORAGE_KEYS.sessionOwner))) return;

  await endSession().catch(() => {});
  useToastStore.getState().showToast({title: t('menu.feedback.sessionExpired')});
}
