import {keyValueStorage} from '@/platform/keyValueStorage';

const FEATURE_ONBOARDING_DRAWER_SHOWN = 'feature_onboarding_drawer_shown';
const keyOf = (userId: string) => `${FEATURE_ONBOARDING_DRAWER_SHOWN}_${userId}`;

/** Whether the drawer with the first tasks has opened for a user on this device. */
export const taskFlowMark = {
  isSet: async (userId: string) => (await keyValueStorage.getItem(keyOf(userId))) === 'true',
  set: (userId: string) => keyValueStorage.setItem(keyOf(userId), 'true'),
};
