import {useStartingSession} from '@/modules/core/session/SessionContext';
import {ROLE, ROLE_MAP} from '@/modules/core/tables/roles';

/** The role named under the store in the top bar; a cook has no line there. */
export function useGetUserRole() {
  const {userType} = useStartingSession();
  return {role: userType && userType !== ROLE.COOK ? ROLE_MAP.get(userType) : undefined};
}
