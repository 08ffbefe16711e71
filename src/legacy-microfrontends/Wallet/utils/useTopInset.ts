import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';

/** How much of the phone's status area lies over the wallet: none while the offline banner above covers it. */
export function useTopInset() {
  const {top} = useSafeAreaInsets();
  const {isConnected} = useInternetConnection();
  return isConnected === false ? 0 : top;
}
