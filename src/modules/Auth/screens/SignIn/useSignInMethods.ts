import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {useState} from 'react';
import {useSocialEntry} from '@/modules/Auth/hooks/useSocialEntry';
import {LOGIN_TYPE, OTPSOURCE, type AuthParamList} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {appAnalytics} from '@/platform/appAnalytics';

const reportChannel = (channel: string) =>
  NewGlobalEvent({AmplitudeEvents: [{eventName: 'tofu_signin_channel', args: {channel}}]});

export function useSignInMethods() {
  const navigation = useNavigation<NavigationProp<AuthParamList>>();
  const {country, setCountry, setSignInMethod} = useGlobalContext();
  const [isUnlinked, setIsUnlinked] = useState(false);
  const {loading, error, enter} = useSocialEntry(OTPSOURCE.SIGN_IN);

  return {
    loading,
    error,
    /** The chosen account belongs to nobody here. */
    isUnlinked,
    clearError: () => setIsUnlinked(false),

    async loginWithGmail() {
      const outcome = await enter('google');
      if (outcome === 'cancelled' || outcome === 'failed') return;

      setIsUnlinked(outcome === 'refused');
      jsonStorage.setItem(STORAGE_KEYS.country, country).catch(() => {});
      appAnalytics.logLogin({method: LOGIN_TYPE.SINGIN});
      setSignInMethod(LOGIN_TYPE.SINGIN);
      setCountry(country);
      reportChannel('google');
    },

    async loginWithApple() {
      reportChannel('apple');
      setIsUnlinked((await enter('apple')) === 'refused');
    },

    loginWithPhone() {
      navigation.navigate('SignInPhone');
      reportChannel('cellphone');
    },
  };
}
