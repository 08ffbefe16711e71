export {TopBar} from './TopBar';
export {TopBarTemplate} from './TopBarTemplate';
export {
  initialWindowMetrics,
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaListener,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
  withSafeAreaInsets,
} from 'react-native-safe-area-context';
