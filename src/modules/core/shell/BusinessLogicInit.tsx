import {StyleSheet, View} from 'react-native';
import {AuthNavigator} from '@/modules/Auth/AuthNavigator';
import type {Account} from '@/platform/identity/types';
import {AuthRoutes} from '../navigation/AuthRoutes';
import {lazyScreen} from '../navigation/lazyScreen';
import {ScreenBoundary} from '../navigation/ScreenBoundary';
import {OfflineNotificationAlert} from './OfflineNotificationAlert';
import {launchSurface} from './splash/launchSurface';
import {useScreensAfterSignIn} from './useScreensAfterSignIn';
import {preloadMainNavigator, WelcomeNavigator} from './WelcomeNavigator';

const SignedInRoot = lazyScreen(
  () => {
    // Most people have a store, so the main stack comes along while the session starts.
    preloadMainNavigator();
    return import('./Welcome');
  },
  'Welcome',
  launchSurface,
);

function SignedOutRoot() {
  useScreensAfterSignIn(SignedInRoot.preload);

  return (
    <ScreenBoundary name="AuthNavigator">
      <AuthNavigator routeName={AuthRoutes.Welcome} />
    </ScreenBoundary>
  );
}

interface LogicInitAppProps {
  isLogged: boolean;
  userFirebase: Account | null;
}

function LogicInitApp({isLogged, userFirebase}: LogicInitAppProps) {
  return (
    <View style={styles.column}>
      <OfflineNotificationAlert />
      {isLogged && userFirebase ? <SignedInRoot userFirebase={userFirebase} /> : <SignedOutRoot />}
    </View>
  );
}

const styles = StyleSheet.create({column: {flex: 1}});

/** Chooses what is shown: first by whether somebody is signed in, then by what they have. */
export const BusinessLogicInit = {LogicInitApp, WelcomeNavigator};
