import {useStartingSession} from '@/modules/core/session/SessionContext';
import {roleMap} from './userRoles';

/** The user's role in the store, when it has a name to show. */
export function useGetUserRole() {
  const {userType} = useStartingSession();
  return {role: userType ? roleMap.get(userType) : undefined};
}
