import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import type {FirstTimes} from '@/modules/core/session/Session';
import {useSession} from '@/modules/core/session/SessionContext';
import {STORAGE_KEYS} from '../storage/storageKeys';
import {useAsyncStorage} from '../storage/useAsyncStorage';
import {getUserFirstTimes, updateUserFirstTimes} from './userFirstTimes';

const {firstTimes: KEY} = STORAGE_KEYS;

interface FetchRequest {
  userId?: string;
  /** Asks the back end even when the device has the flags. */
  forceFetch?: boolean;
}

interface SaveRequest {
  userId: string;
  newFirstTimeUse: FirstTimes;
  /** False leaves only the new flags on the device. */
  mergeValues?: boolean;
}

// Calls can overlap, and what one of them reads may be older than what another has just set.
let session = {newFlags: {} as FirstTimes};

onSessionEnd(() => {
  session = {newFlags: {}};
});

/** The hints that the user has seen, kept in the session, on the device and on the back end; all are written here. */
export function useFirstTimeUses() {
  const {setFirstTimes} = useSession();
  const {storedValue: firstTimes, setValue, getStoredItem} = useAsyncStorage<FirstTimes>(KEY);

  const keep = async (flags: FirstTimes) => {
    setFirstTimes(flags);
    await setValue(KEY, flags);
  };

  /** Gives nothing when the flags can't be had. */
  const fetchFirstTimeUses = async ({userId, forceFetch = false}: FetchRequest) => {
    const startedIn = session;
    try {
      let flags = await getStoredItem(KEY);
      if (userId && (forceFetch || !flags)) flags = {...(await getUserFirstTimes(userId)), ...session.newFlags};
      if (!flags || session !== startedIn) return;
      await keep(flags);
      return flags;
    } catch {
      return;
    }
  };

  /** Rejects when the back end can't be told; the device keeps the flags all the same. */
  const saveFirstTimes = async ({userId, newFirstTimeUse, mergeValues = true}: SaveRequest) => {
    if (Object.keys(newFirstTimeUse).length === 0) return;

    session.newFlags = {...(mergeValues && session.newFlags), ...newFirstTimeUse};
    const stored = mergeValues && (await getStoredItem(KEY));
    await keep({...stored, ...session.newFlags});
    await updateUserFirstTimes(userId, newFirstTimeUse);
  };

  const setFirstTimeUseRequest = (request: SaveRequest) => saveFirstTimes(request).catch(() => {});

  return {firstTimes, fetchFirstTimeUses, saveFirstTimes, setFirstTimeUseRequest};
}
