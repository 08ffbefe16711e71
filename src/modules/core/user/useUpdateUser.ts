import {useWrite} from '@/modules/core/query/useWrite';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {apiUserRepository, type UserChanges} from './apiUserRepository';
import {updateUser} from './useCases';

/** Changes the user's record. A new name also shows in the session and the profile. */
export function useUpdateUser() {
  const {user, setUser} = useStartingSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run({userId, data}: {userId: string; data: UserChanges}, {update}) {
      await update('user', (key) => updateUser(apiUserRepository)(userId, data, key));
      const {firstName, lastName = user?.last_name} = data;
      if (user && firstName) setUser({...user, first_name: firstName, last_name: lastName});
    },
    refreshes: 'changeUser',
    retries: 3,
  });

  return {updateUser: write, isLoading: isWriting, isSuccess, isError};
}
