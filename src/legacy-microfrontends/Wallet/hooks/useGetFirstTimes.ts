/*
 * Passes the session user's id to getFirstTimes, or an empty one without a user.
 */
import {createServiceHook} from '../services/createServiceHook';
import {getFirstTimes} from '../services/firstTimes';

export const useGetFirstTimes = createServiceHook(({session}) => getFirstTimes(session.user?.id ?? ''));
