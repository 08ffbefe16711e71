import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect} from 'react';
import type {WalletParamList} from '../routes';

/** Puts another screen in place of the one that draws it, as soon as it is shown. */
export function Redirect({screen}: {screen: 'wallet-home' | 'vp-wallet-first'}) {
  const {replace} = useNavigation<StackNavigationProp<WalletParamList>>();
  useEffect(() => replace(screen), [replace, screen]);
  return null;
}
