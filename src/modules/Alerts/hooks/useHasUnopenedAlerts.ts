import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {ALERT_QUERY_KEYS, alertsService} from '@/modules/Alerts/repositories/alertsService';
import {useSession} from '@/modules/core/session/SessionContext';

/** Whether the store has alerts that nobody opened: as the back end says, or as it was set since its last answer. */
export function useHasUnopenedAlerts() {
  const {user, store} = useSession();
  const {data, dataUpdatedAt} = useQuery({
    queryKey: ALERT_QUERY_KEYS.unopenedAlerts(user.id),
    queryFn: () => alertsService.getUnopenedAlerts(user.id),
  });
  const [flag, setFlag] = useState({isRaised: false, answeredAt: 0});

  // An empty answer says nothing about any store.
  if (data?.length && dataUpdatedAt !== flag.answeredAt) {
    const isRaised = data.some(({storeId, hasUnopenedAlerts}) => hasUnopenedAlerts && storeId === store.id);
    setFlag({isRaised, answeredAt: dataUpdatedAt});
  }

  return {
    hasUnopenedAlerts: flag.isRaised,
    setHasUnopenedAlerts: (isRaised: boolean) => setFlag((current) => ({...current, isRaised})),
  };
}
