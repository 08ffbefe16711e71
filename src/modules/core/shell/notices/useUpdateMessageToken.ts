import {useEffect, useState} from 'react';
import {alertsService} from '@/modules/Alerts/repositories/alertsService';
import {setUninstallTokenByPlatform} from '@/modules/core/attribution/setUninstallTokenByPlatform';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiUserRepository} from '@/modules/core/user/apiUserRepository';
import {pushMessages} from '@/platform/pushMessages';

async function requestToken() {
  const answer = await pushMessages.requestPermission();
  return answer === 'granted' || answer === 'limited' ? pushMessages.getToken() : null;
}

async function register(user: {id: string; uid: string}, token: string) {
  setUninstallTokenByPlatform().catch(() => {});
  await alertsService.updateMessageToken({userId: user.id, userUid: user.uid, token});
  await apiUserRepository.updateUser(user.id, {messageToken: token});
}

/** Asks for permission to notify the user and, with it, makes this device known to whoever sends messages. */
export function useUpdateMessageToken() {
  const {id, uid} = useSession().user;
  const [token, setToken] = useState<string | null>(null);

  useEffect(() => {
    const start = async () => {
      const current = await requestToken();
      if (!current) return;
      setToken(current);
      await register({id, uid}, current);
    };
    // Without messages the app works all the same.
    start().catch(() => {});
  }, [id, uid]);

  return {token};
}
