import {useNavigation} from '@react-navigation/native';
import type {InboxAlert} from '@/modules/Alerts/types';
import {parseData} from '@/modules/Alerts/utils/alertDetails';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {useUpdateAlert} from './useUpdateAlert';

/** Shows an alert and marks it as opened. One without details has nothing more to show than its row. */
export function useOpenAlert() {
  const navigation = useNavigation<AppNavigation>();
  const {mutate: markOpened} = useUpdateAlert();

  return (alert: InboxAlert) => {
    const {alertTypeId, event, id, data} = alert;
    const opening = {eventName: 'notification_opened', args: {Notification_type: alertTypeId, trigger_from: event}};
    NewGlobalEvent({BrazeEvents: [opening], AmplitudeEvents: [opening]});
    markOpened(id);

    const details = parseData(data);
    if (details) navigation.navigate('AlertDetail', {alert, details});
  };
}
