import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {apiUserRepository, type UserChanges} from './apiUserRepository';
import {updateUser} from './useCases';

/** Changes the user's record. A new first name also shows in the session and the profile. */
export function useUpdateUser() {
  const queryClient = useQueryClient();
  const {user, setUser} = useStartingSession();

  return useMutation({
    mutationFn: ({userId, data}: {userId: string; data: UserChanges}) => updateUser(apiUserRepository)(userId, data),
    retry: 3,
    onSuccess: (_answer, {data: {firstName}}) => {
      if (!user || !firstName) return;
      setUser({...user, first_name: firstName});
      queryClient.invalidateQueries({queryKey: ['userProfile']});
    },
  });
}
