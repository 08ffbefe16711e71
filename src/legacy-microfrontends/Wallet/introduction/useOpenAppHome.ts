import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {EXTERNAL_NAVIGATION_ROUTES} from '../routes';

const {MAIN_NAVIGATION_STACK, APP_HOME} = EXTERNAL_NAVIGATION_ROUTES;

/** Leaves the wallet for the app's own first tab. */
export function useOpenAppHome() {
  const navigation = useNavigation<AppNavigation>();
  return () => navigation.navigate(MAIN_NAVIGATION_STACK, {screen: APP_HOME}, {pop: true});
}
