import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useAlerts} from '@/modules/Alerts/hooks/useAlerts';
import {useOpenAlert} from '@/modules/Alerts/hooks/useOpenAlert';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useToast} from '@/modules/core/toast/useToast';

/** What a link has brought to the inbox. Each press on it brings a new one. */
export interface AlertLink {
  id?: string;
}

/** A browser's back button brings the same link once more. */
const followedLinks = new WeakSet<AlertLink>();

/**
 * Opens the alert that a link names as soon as the list has it, and only once, or says that this store has no such alert.
 * Tells whether it is still awaited.
 */
export function useLinkedAlert(link?: AlertLink) {
  const {inBox} = useLanguageContext();
  const {showToast} = useToast();
  const isFocused = useIsFocused();
  const {data: alerts, isFetching, refetch} = useAlerts();
  const openAlert = useOpenAlert();
  const linkedAlert = link?.id ? alerts?.find(({id}) => id === link.id) : undefined;

  const lookAgain = useEffectEvent(async (wanted: AlertLink) => {
    const {data, isSuccess} = await refetch();
    if (!isSuccess || followedLinks.has(wanted) || data.some(({id}) => id === wanted.id)) return;
    followedLinks.add(wanted);
    showToast({type: 'warn', title: inBox.missingAlertTitle, description: inBox.missingAlertMessage});
  });
  useEffect(() => {
    if (link?.id) void lookAgain(link);
  }, [link]);

  const followLink = useEffectEvent(() => {
    if (!link || !linkedAlert || followedLinks.has(link)) return;
    followedLinks.add(link);
    openAlert(linkedAlert);
  });
  const isReady = isFocused && Boolean(linkedAlert);
  useEffect(() => {
    if (isReady) followLink();
  }, [isReady, link]);

  return {isAwaited: Boolean(link?.id) && !linkedAlert && isFetching};
}
