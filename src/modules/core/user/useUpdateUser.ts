import {useQueryClient} from '@tanstack/react-query';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiUserRepository, type UserChanges} from './apiUserRepository';
import {sessionUserKey} from './sessionUserKey';
import {updateUser} from './useCases';

interface UserUpdate {
  userId: string;
  data: UserChanges;
  /** What a form showed before, where the user may have another one open on another phone. */
  seen?: UserChanges;
}

/** Changes the user's record. A new name also shows in the session and the profile. */
export function useUpdateUser() {
  const queryClient = useQueryClient();
  const {user, setUser} = useStartingSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run({userId, data, seen}: UserUpdate, {change, update}) {
      const send = (changes: UserChanges, key: string) => updateUser(apiUserRepository)(userId, changes, key);
      if (seen) await change('user', {before: seen, after: data}, send);
      else await update('user', (key) => send(data, key));
      const {firstName, lastName = user?.last_name} = data;
      if (!user || !firstName) return;

      const renamed = {...user, first_name: firstName, last_name: lastName};
      setUser(renamed);
      // An answer from before the change may still be on its way.
      await queryClient.cancelQueries({queryKey: sessionUserKey(user.uid)});
      queryClient.setQueryData(sessionUserKey(user.uid), renamed);
    },
    refreshes: 'changeUser',
    retries: 3,
  });

  return {updateUser: write, isLoading: isWriting, isSuccess, isError};
}
