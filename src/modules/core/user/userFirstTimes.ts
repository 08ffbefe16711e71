import {coreApi} from '@/modules/core/http/apiClients';
import type {FirstTimes, SessionSetters} from '@/modules/core/session/Session';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';

/** The hints and notices that the user has seen, as the back end keeps them. */
export async function getUserFirstTimes(userId: string) {
  const {data} = await coreApi.post<FirstTimes>('/user/props/firstTimes', {id: userId});
  return data;
}

export const updateUserFirstTimes = (userId: string, props: FirstTimes = {}) =>
  coreApi.post('/user/set-props/firstTimes', {userId, props});

interface HiddenModal {
  setFirstTimes: SessionSetters['setFirstTimes'];
  firstTimes: FirstTimes;
  newFields: FirstTimes;
  user_id: string;
}

/** Marks a hint as seen in the session, on the device and on the back end. A failure only brings it back some day. */
export async function hideModal({setFirstTimes, firstTimes, newFields, user_id}: HiddenModal) {
  setFirstTimes({...firstTimes, ...newFields});
  const stored = await jsonStorage.getItem<FirstTimes>(STORAGE_KEYS.firstTimes).catch(() => null);
  await jsonStorage.setItem(STORAGE_KEYS.firstTimes, {...stored, ...newFields}).catch(() => {});
  await updateUserFirstTimes(user_id, newFields).catch(() => {});
}
