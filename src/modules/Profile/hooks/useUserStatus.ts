import {useNavigation} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {getUserStatus, UserStatus} from '@/modules/Profile/repositories/getUserStatus';

/** Keeps suspended users from what they may no longer do. Without an answer everybody may. */
export function useUserStatus() {
  const {id} = useSession().user;
  const navigation = useNavigation<AppNavigation>();
  const {onePress, isBusy} = useOnePress();
  const {data: status, refetch} = useQuery({
    queryKey: ['user-status', id],
    queryFn: () => getUserStatus(id),
    networkMode: 'always',
    gcTime: 0,
    meta: {persist: false},
  });

  const loadUserStatus = async () => {
    const {data} = await refetch();
    return data ? {isSuspended: data.id === UserStatus.SUSPENDED} : null;
  };

  const handleWithoutSuspended = (action: () => unknown) =>
    onePress(async () => {
      if ((await loadUserStatus())?.isSuspended) navigation.navigate('ErrorSuspendedAccount');
      else await action();
    });

  return {
    isSuspendedUser: status?.id === UserStatus.SUSPENDED,
    loadUserStatus,
    handleWithoutSuspended,
    /** The user is being looked up, or the action still runs. */
    isBusy,
    createSuspendedHandler:
      <Argument>(action: (argument: Argument) => unknown) =>
      (argument: Argument) =>
        handleWithoutSuspended(() => action(argument)),
  };
}
