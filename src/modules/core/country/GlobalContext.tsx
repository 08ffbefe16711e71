import {createContext, useContext, useEffect, useRef, useState, type ReactNode, type RefObject} from 'react';
import type {ScrollView} from 'react-native';
import type {Country} from '@/modules/core/tables/countries';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {useStartCountry} from './useStartCountry';

export interface GlobalContextValue {
  /** Empty until the first country is known. */
  country: Partial<Country>;
  setCountry(country: Partial<Country>): void;
  /** How the user signed in: "phone", "google", "apple". */
  signInMethod: string | undefined;
  setSignInMethod(method: string | undefined): void;
  /** False while the back end has yet to confirm a new account: until then nobody counts as signed in. */
  registered: boolean;
  setRegistered(registered: boolean): void;
  nameUserApple: string;
  setNameUserApple(name: string): void;
  statusSelected: string;
  setStatusSelected(status: string): void;
  /** The profile's scroll view, which its tab scrolls back to the top. */
  scrollProfile: RefObject<ScrollView | null>;
}

export const GlobalContext = createContext({} as GlobalContextValue);

export const useGlobalContext = () => useContext(GlobalContext);

export function GlobalState({children}: {children: ReactNode}) {
  const {country, setCountry} = useStartCountry();
  const [signInMethod, setSignInMethod] = useState<string>();
  const [registered, setRegistered] = useState(true);
  const [nameUserApple, setNameUserApple] = useState('');
  const [statusSelected, setStatusSelected] = useState('pending');
  const scrollProfile = useRef<ScrollView>(null);

  useEffect(
    () =>
      onSessionEnd(() => {
        setSignInMethod(undefined);
        setRegistered(true);
        setNameUserApple('');
        setStatusSelected('pending');
      }),
    [],
  );

  const value = {
    country,
    setCountry,
    signInMethod,
    setSignInMethod,
    registered,
    setRegistered,
    nameUserApple,
    setNameUserApple,
    statusSelected,
    setStatusSelected,
    scrollProfile,
  };

  return <GlobalContext value={value}>{children}</GlobalContext>;
}
