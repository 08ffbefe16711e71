import {useUnopenedAlerts} from '@/modules/Alerts/UnopenedAlertContext';
import {useSplitIO2} from '@/modules/core/featureFlags/useSplitIO2';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

const hostHooks = {
  GET_FIRST_TIME_USES: useFirstTimeUses,
  GET_SPLIT_IO: useSplitIO2,
  GET_UNOPENED_ALERTS: useUnopenedAlerts,
};
type HostHooks = typeof hostHooks;

/**
 * Calls a hook of the app for the help center or the wallet, which know the app's own features only by these keys.
 * Call it with the same key at every drawing.
 */
export function useShareEvent<Key extends keyof HostHooks>(key: Key, ...options: Parameters<HostHooks[Key]>) {
  const useHostHook = hostHooks[key] as (...options: Parameters<HostHooks[Key]>) => ReturnType<HostHooks[Key]>;
  return useHostHook(...options);
}
