import {coreApi} from '@/modules/core/http/apiClients';
import type {FirstTimes, SessionSetters} from '@/modules/core/session/Session';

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

/** Marks a hint as seen, here and on the back end, whose answer nobody waits for. */
export async function hideModal({setFirstTimes, firstTimes, newFields, user_id}: HiddenModal) {
  setFirstTimes({...firstTimes, ...newFields});
  await updateUserFirstTimes(user_id, newFields).catch(() => {});
}
