import {createContext, useContext, type ReactNode} from 'react';
import type {useUnopenedAlerts} from '@/modules/Alerts/UnopenedAlertContext';
import type {useSplitIO2} from '@/modules/core/featureFlags/useSplitIO2';
import type {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

/** The hooks of the app that embedded modules may call. */
export interface HostHooks {
  GET_FIRST_TIME_USES: typeof useFirstTimeUses;
  GET_SPLIT_IO: typeof useSplitIO2;
  GET_UNOPENED_ALERTS: typeof useUnopenedAlerts;
}

const KEYS_COMMONS = {
  GET_FIRST_TIME_USES: 'GET_FIRST_TIME_USES',
  GET_SPLIT_IO: 'GET_SPLIT_IO',
  GET_UNOPENED_ALERTS: 'GET_UNOPENED_ALERTS',
} as const satisfies {[Key in keyof HostHooks]: Key};

const HooksContext = createContext({} as HostHooks);

function ShareContextProvider({value, children}: {value: HostHooks; children: ReactNode}) {
  return <HooksContext value={value}>{children}</HooksContext>;
}

const useShareContext = () => useContext(HooksContext);

/** Calls a hook of the app. Call it with the same key at every drawing. */
function useShareEvent<Key extends keyof HostHooks>(key: Key, ...options: Parameters<HostHooks[Key]>) {
  const useHostHook = useShareContext()[key] as (...options: Parameters<HostHooks[Key]>) => ReturnType<HostHooks[Key]>;
  return useHostHook(...options);
}

/** The help center and the wallet reach the app's own features through these hooks alone, and can be given others. */
export const ShareContext = {ShareContextProvider, useShareContext, useShareEvent, KEYS_COMMONS};
