import {useEffect, useEffectEvent} from 'react';
import {useStore} from 'zustand';
import {alertInboxFCMIncoming$} from '@/modules/Alerts/alertMessages';
import {useSession} from '@/modules/core/session/SessionContext';

interface AlertsSubscription {
  subscriptionCallback: () => void;
}

/** Reports alert messages for the store, the latest one also when it came before the store was opened. */
export function useFCMAlertsSubscription({subscriptionCallback}: AlertsSubscription) {
  const {store} = useSession();
  const {message} = useStore(alertInboxFCMIncoming$);
  const report = useEffectEvent(subscriptionCallback);

  useEffect(() => {
    if (message?.data?.storeId === store.id) report();
  }, [message, store.id]);
}
