import {useQueryClient} from '@tanstack/react-query';
import {createContext, useContext, useEffect, useEffectEvent, type ReactNode} from 'react';
import {useStore} from 'zustand';
import {useSession} from '@/modules/core/session/SessionContext';
import {appState} from '@/platform/appState';
import {alertInboxFCMIncoming$} from './alertMessages';
import {useHasUnopenedAlerts} from './hooks/useHasUnopenedAlerts';
import {ALERT_QUERY_KEYS} from './repositories/alertsService';

const UnopenedAlertContext = createContext<Partial<ReturnType<typeof useHasUnopenedAlerts>>>({});

/** Empty outside the tabs. */
export const useUnopenedAlerts = () => useContext(UnopenedAlertContext);

export function UnopenedAlertContextProvider({children}: {children: ReactNode}) {
  const {user, store} = useSession();
  const queryClient = useQueryClient();
  const unopenedAlerts = useHasUnopenedAlerts();
  const {message} = useStore(alertInboxFCMIncoming$);

  const refreshList = () =>
    void queryClient.invalidateQueries({queryKey: ALERT_QUERY_KEYS.allByUserAndStoreId(user.id, store.id)});

  const handleAlert = useEffectEvent(() => {
    refreshList();
    unopenedAlerts.setHasUnopenedAlerts(true);
  });

  // Of the messages that came while the app was away, the system tells only the one that is tapped.
  const handleReturn = useEffectEvent(refreshList);
  useEffect(() => appState.addListener((activity) => activity === 'active' && handleReturn()), []);

  useEffect(() => {
    if (message?.data?.storeId === store.id) handleAlert();
  }, [message, store.id]);

  return <UnopenedAlertContext value={unopenedAlerts}>{children}</UnopenedAlertContext>;
}
