import {useIsFocused, useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import type {AlertsInBoxParamList} from '@/modules/Alerts/alertsRoutes';
import {useAlerts} from './useAlerts';
import {useOpenAlert} from './useOpenAlert';

/** Opens the alert that a link names as soon as the list has it, and only once. Tells whether it is still awaited. */
export function useLinkedAlert() {
  const {id = ''} = useRoute<RouteProp<AlertsInBoxParamList, 'Inbox'>>().params ?? {};
  const navigation = useNavigation<NavigationProp<AlertsInBoxParamList>>();
  const isFocused = useIsFocused();
  const {data: alerts, isFetching, refetch} = useAlerts();
  const openAlert = useOpenAlert();
  const linkedAlert = id ? alerts?.find((alert) => alert.id === id) : undefined;

  const lookAgain = useEffectEvent(() => void refetch());
  useEffect(() => {
    if (id) lookAgain();
  }, [id]);

  const openLinkedAlert = useEffectEvent(() => {
    if (!linkedAlert) return;
    navigation.setParams({id: undefined});
    openAlert(linkedAlert);
  });
  const readyId = isFocused ? linkedAlert?.id : undefined;
  useEffect(() => {
    if (readyId) openLinkedAlert();
  }, [readyId]);

  return {isAwaited: Boolean(id) && isFetching};
}
