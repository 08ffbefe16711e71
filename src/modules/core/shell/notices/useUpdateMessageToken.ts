import {useQuery} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {alertsService} from '@/modules/Alerts/repositories/alertsService';
import {setUninstallTokenByPlatform} from '@/modules/core/attribution/setUninstallTokenByPlatform';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiUserRepository} from '@/modules/core/user/apiUserRepository';
import {pushMessages} from '@/platform/pushMessages';

/**
 * Asks for permission to notify the user and, with it, makes this device known to whoever sends messages. What fails
 * is tried again when the connection is back.
 */
export function useUpdateMessageToken() {
  const {t} = useTranslation();
  const {id, uid} = useSession().user;
  const {isConnected} = useInternetConnection();

  const {data: token = null} = useQuery({
    queryKey: ['message-token', id, uid],
    async queryFn() {
      const answer = await pushMessages.requestPermission(t('commons.messageChannel'));
      if (answer !== 'granted' && answer !== 'limited') return null;
      const token = await pushMessages.getToken();
      if (!token) return null;

      setUninstallTokenByPlatform().catch(() => {});
      await alertsService.updateMessageToken({userId: id, userUid: uid, token});
      await apiUserRepository.updateUser(id, {messageToken: token});
      return token;
    },
    enabled: isConnected,
    staleTime: Infinity,
    gcTime: 0,
    meta: {persist: false},
  });

  return {token};
}
