import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {LogTypes} from '@/data/tree/logTypes';
import {UserProvider} from '@/modules/Auth/repositories/UserProvider';
import {socialAuth} from '@/modules/Auth/socialAuth';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/reporting/Logger';
import {unconfirmedAccount} from '@/modules/core/session/unconfirmedAccount';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import type {SocialCredential} from '@/platform/identity/types';
import {notices} from '@/platform/notices';

type Provider = 'google' | 'apple';

/** Whether the account may come in; it is asked with the account signed in at the identity service alone. */
const RULES = {
  /** Signing in is for people who have an account: one that was just made is removed again. */
  async signin({user, additionalUserInfo}: SocialCredential) {
    if (!additionalUserInfo.isNewUser) return UserProvider.hasUser(user.uid);
    await socialAuth.deleteAccount();
    return false;
  },
  /** An earlier try may have made the account and then failed to register its user. */
  signup: async ({user, additionalUserInfo}: SocialCredential) =>
    additionalUserInfo.isNewUser || !(await UserProvider.hasUser(user.uid)),
};

/**
 * Signs in with a Google or Apple account and lets it in once the back end has confirmed it.
 * Until then nobody counts as signed in, and every other end signs the account out again.
 */
export function useSocialEntry(source: keyof typeof RULES) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.errors'});
  const {isConnected} = useInternetConnection();
  const {setRegistered, setNameUserApple} = useGlobalContext();
  const {onePress} = useOnePress();
  const [loading, setLoading] = useState<Provider>();
  const [error, setError] = useState('');

  const signIn = async (provider: Provider) => {
    await unconfirmedAccount.beginCheck();
    const credential = await (provider === 'google'
      ? socialAuth.onGoogleButtonPress()
      : socialAuth.onAppleButtonPress(setNameUserApple));
    if (!credential) return 'cancelled';

    if (await RULES[source](credential)) {
      setRegistered(true);
      return 'letIn';
    }
    await socialAuth.logout();
    return 'refused';
  };

  const showFailure = async (failure: unknown) => {
    Logger.instance.error(LogTypes.SIGN_UP_SOCIAL_ERROR, {error: failure});
    setError(t('unknownError'));
    await socialAuth.logout().catch(() => {});
    return 'failed' as const;
  };

  const tryToEnter = async (provider: Provider) => {
    if (!isConnected) {
      setError(t('offline'));
      notices.show(t('offline'), {length: 'LONG'});
      return 'failed' as const;
    }

    setError('');
    setLoading(provider);
    setRegistered(false);
    const outcome = await signIn(provider).catch(showFailure);
    await unconfirmedAccount.endCheck().catch(() => {});
    setLoading(undefined);
    return outcome;
  };

  const enter = async (provider: Provider) => (await onePress(() => tryToEnter(provider))) ?? 'cancelled';

  return {loading, error, enter};
}
