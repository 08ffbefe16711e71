import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import type {ReactNode} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useGlobalContext as useWalletContext} from '../context/GlobalContext';
import {SharedContext} from './renderer';

/** Hands the views' actions what they work on. It stands above the wallet's stack, so they navigate the app's. */
export function SharedContextProvider({children}: {children: ReactNode}) {
  const global = useGlobalContext();
  const navigation = useNavigation<StackNavigationProp<Screens>>();
  const selfGlobal = useWalletContext();

  return <SharedContext value={{global, navigation, selfGlobal}}>{children}</SharedContext>;
}
