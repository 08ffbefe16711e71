import {StyleSheet, View, type Animated} from 'react-native';
import {AuthNavigator} from '@/modules/Auth/AuthNavigator';
import type {SessionUser} from '@/modules/core/session/Session';
import type {Store} from '@/modules/core/stores/Store';
import {SetupStack} from '@/modules/Onboarding/SetupStack';
import type {Account} from '@/platform/identity/types';
import {lazyScreen} from '../navigation/lazyScreen';
import {ScreenBoundary} from '../navigation/ScreenBoundary';
import {OfflineNotificationAlert} from './OfflineNotificationAlert';
import {SessionStartError} from './SessionStartError';
import {LAUNCH_SCREEN} from './splash/launchScreenLook';
import {SplashScreen} from './splash/SplashScreen';

const styles = StyleSheet.create({
  column: {flex: 1},
  launch: {flex: 1, backgroundColor: LAUNCH_SCREEN.backgroundColor},
});

const launch = <View style={styles.launch} />;

const MainNavigator = lazyScreen(() => import('./MainNavigator'), 'MainNavigator', launch);

const SignedInRoot = lazyScreen(
  () => {
    // Most people have a store, so the main stack comes along while the session starts.
    MainNavigator.preload().catch(() => {});
    return import('./Welcome');
  },
  'Welcome',
  launch,
);

interface LogicInitAppProps {
  isLogged: boolean;
  userFirebase: Account | null;
}

function LogicInitApp({isLogged, userFirebase}: LogicInitAppProps) {
  return (
    <View style={styles.column}>
      <OfflineNotificationAlert />
      {isLogged && userFirebase ? (
        <SignedInRoot userFirebase={userFirebase} />
      ) : (
        <ScreenBoundary name="AuthNavigator">
          <AuthNavigator routeName="Welcome" />
        </ScreenBoundary>
      )}
    </View>
  );
}

interface WelcomeNavigatorProps {
  user: SessionUser | null;
  store: Store | null;
  isLoading: boolean;
  progress: Animated.Value;
  storesCount: number;
  onRetry: () => void;
}

function WelcomeNavigator({user, store, isLoading, progress, storesCount, onRetry}: WelcomeNavigatorProps) {
  if (isLoading) return <SplashScreen progress={progress} />;
  if (user && storesCount === 0) return <SetupStack />;
  if (user && store) return <MainNavigator initialRouteName="WelcomeTabs" />;
  return <SessionStartError onRetry={onRetry} />;
}

/** Chooses what is shown: the signed-out stack, the splash, the set-up stack or the main stack. */
export const BusinessLogicInit = {LogicInitApp, WelcomeNavigator};
