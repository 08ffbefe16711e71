import type {Animated} from 'react-native';
import type {SessionUser} from '@/modules/core/session/Session';
import type {Store} from '@/modules/core/stores/Store';
import {SetupStack} from '@/modules/Onboarding/SetupStack';
import {lazyScreen} from '../navigation/lazyScreen';
import {SessionStartError} from './SessionStartError';
import {launchSurface} from './splash/launchSurface';
import {SplashScreen} from './splash/SplashScreen';

const MainNavigator = lazyScreen(() => import('./MainNavigator'), 'MainNavigator', launchSurface);

export const preloadMainNavigator = () => void MainNavigator.preload().catch(() => {});

interface WelcomeNavigatorProps {
  user: SessionUser | null;
  store: Store | null;
  isLoading: boolean;
  progress: Animated.Value;
  storesCount: number;
  onRetry: () => void;
}

/** Chooses what somebody who is signed in sees: the splash, the set-up of a first store or the main stack. */
export function WelcomeNavigator({user, store, isLoading, progress, storesCount, onRetry}: WelcomeNavigatorProps) {
  if (isLoading) return <SplashScreen progress={progress} />;
  if (user && storesCount === 0) return <SetupStack />;
  if (user && store) return <MainNavigator initialRouteName="WelcomeTabs" />;
  return <SessionStartError onRetry={onRetry} />;
}
