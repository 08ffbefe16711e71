import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {socialAuth} from '@/modules/Auth/socialAuth';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/logging/Logger';
import type {SocialCredential} from '@/platform/identity/types';
import {notices} from '@/platform/notices';

type Provider = 'google' | 'apple';

/**
 * Signs in with a Google or Apple account and lets it in once `isWelcome` says so.
 * Until then nobody counts as signed in, and every other end signs the account out again.
 */
export function useSocialEntry(isWelcome: (credential: SocialCredential) => Promise<boolean>) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.errors'});
  const {isConnected} = useInternetConnection();
  const {setRegistered, setNameUserApple} = useGlobalContext();
  const [loading, setLoading] = useState<Provider>();
  const [error, setError] = useState('');

  const signIn = async (provider: Provider) => {
    const credential = await (provider === 'google'
      ? socialAuth.onGoogleButtonPress()
      : socialAuth.onAppleButtonPress(setNameUserApple));
    if (!credential) return 'cancelled';

    if (await isWelcome(credential)) {
      setRegistered(true);
      return 'letIn';
    }
    await socialAuth.logout();
    return 'refused';
  };

  const showFailure = async (failure: unknown) => {
    Logger.instance.error('SIGN_UP_SOCIAL_ERROR', {error: failure});
    setError(t('unknownError'));
    await socialAuth.logout().catch(() => {});
    return 'failed' as const;
  };

  const enter = async (provider: Provider) => {
    if (loading) return 'cancelled';
    if (!isConnected) {
      setError(t('offline'));
      notices.show(t('offline'), {length: 'LONG'});
      return 'failed';
    }

    setError('');
    setLoading(provider);
    setRegistered(false);
    const outcome = await signIn(provider).catch(showFailure);
    setLoading(undefined);
    return outcome;
  };

  return {loading, error, enter};
}
