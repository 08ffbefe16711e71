import {useQuery} from '@tanstack/react-query';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {apiUserRepository} from '@/modules/core/user/apiUserRepository';
import {getUser} from '@/modules/core/user/useCases';

export const userProfileKey = (userId: string) => ['userProfile', userId] as const;

export function useGetUserProfile() {
  const {user} = useStartingSession();
  const userId = user?.id ?? '';

  return useQuery({
    queryKey: userProfileKey(userId),
    queryFn: () => getUser(apiUserRepository)(userId),
    enabled: Boolean(userId),
  });
}
