import {HintLayer} from 'native-ui-kit/overlays/HintLayer';
import {useEffect, type ReactNode} from 'react';
import {useAuthentication} from '@/modules/Auth/hooks/useAuthentication';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {SplitIOContextProvider} from '@/modules/core/featureFlags/SplitIOContextProvider';
import {getResourceByCountry} from '@/modules/core/language/getResourceByCountry';
import {i18n} from '@/modules/core/language/i18n';
import {Toast} from '@/modules/core/toast/TopToast';
import type {Account} from '@/platform/identity/types';
import {ForceUpdateModal} from './ForceUpdateModal';
import {useAppState} from './useAppState';

interface SignInState {
  isLogged: boolean;
  userFirebase: Account | null;
}

interface AppContextProviderProps {
  children: (state: SignInState) => ReactNode;
}

/** Knows whether somebody is signed in, and draws the app accordingly. */
export function AppContextProvider({children}: AppContextProviderProps) {
  useAppState();
  const {userFirebase} = useAuthentication();
  const {registered, country} = useGlobalContext();
  const isLogged = Boolean(userFirebase) && registered;

  useEffect(() => {
    // Until a country is known the texts follow the language of the device.
    if (country.locale) i18n.changeLanguage(getResourceByCountry(country.locale));
  }, [country.locale]);

  return (
    <SplitIOContextProvider isLogged={isLogged}>
      <Toast />
      <ForceUpdateModal />
      <HintLayer>{children({isLogged, userFirebase})}</HintLayer>
    </SplitIOContextProvider>
  );
}
