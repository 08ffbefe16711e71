import {getUserFirstTimes, updateUserFirstTimes} from '@/modules/core/user/userFirstTimes';

/** The hints that the user has closed, which the inventory shares with the rest of the app. */
export const apiFirstTimeRepository = {getFirstTime: getUserFirstTimes, setFirstTime: updateUserFirstTimes};

export type FirstTimeRepository = typeof apiFirstTimeRepository;
