import {useQueryClient} from '@tanstack/react-query';
import {createContext, useContext, useEffect, useEffectEvent, type ReactNode} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {appState} from '@/platform/appState';
import {useFCMAlertsSubscription} from './hooks/useFCMAlertsSubscription';
import {useHasUnopenedAlerts} from './hooks/useHasUnopenedAlerts';
import {ALERT_QUERY_KEYS} from './repositories/alertsService';

const UnopenedAlertContext = createContext<Partial<ReturnType<typeof useHasUnopenedAlerts>>>({});

/** Empty outside the tabs. */
export const useUnopenedAlerts = () => useContext(UnopenedAlertContext);

export function UnopenedAlertContextProvider({children}: {children: ReactNode}) {
  const {user, store} = useSession();
  const queryClient = useQueryClient();
  const unopenedAlerts = useHasUnopenedAlerts();

  const refreshList = () =>
    void queryClient.invalidateQueries({queryKey: ALERT_QUERY_KEYS.allByUserAndStoreId(user.id, store.id)});

  useFCMAlertsSubscription({
    subscriptionCallback() {
      refreshList();
      unopenedAlerts.setHasUnopenedAlerts(true);
    },
  });

  // Of the messages that came while the app was away, the system tells only the one that is tapped.
  const handleReturn = useEffectEvent(refreshList);
  useEffect(() => appState.addListener((activity) => activity === 'active' && handleReturn()), []);

  return <UnopenedAlertContext value={unopenedAlerts}>{children}</UnopenedAlertContext>;
}
