import {useNavigation} from '@react-navigation/native';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {navigationRef} from '@/modules/core/navigation/navigationRef';

/** Goes back, or home when a link has opened the inbox with nothing beneath it. */
export function useLeaveInbox() {
  const navigation = useNavigation();

  return () => {
    // A second press must not close the page below as well.
    if (!navigation.isFocused()) return;
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'notification_inbox_closed'}]});
    if (navigation.canGoBack()) navigation.goBack();
    else navigationRef.reset({routes: [{name: 'WelcomeTabs'}]});
  };
}
