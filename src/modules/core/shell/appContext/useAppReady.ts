import {useKitFonts} from 'native-ui-kit/fonts/useKitFonts';
import {useEffect, useState} from 'react';
import {unconfirmedAccount} from '@/modules/core/session/unconfirmedAccount';
import {identity} from '@/platform/identity';

/**
 * True once fonts and signed-in account are known. Drawn earlier, the signed-out screens would flash up
 * for people who are signed in.
 */
export function useAppReady() {
  const areFontsReady = useKitFonts();
  const [isAccountKnown, setIsAccountKnown] = useState(false);

  useEffect(() => {
    const handleKnown = () => setIsAccountKnown(true);
    identity.ready().then(unconfirmedAccount.signOut).then(handleKnown, handleKnown);
  }, []);

  return areFontsReady && isAccountKnown;
}
