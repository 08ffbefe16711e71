import {TransitionPresets} from '@react-navigation/stack';
import {createPageStack} from '@/modules/core/navigation/createPageStack';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {AlertInbox} from './screens/Inbox/AlertInbox';
import {InboxHeader} from './screens/Inbox/InboxHeader';

/** The inbox has a stack of its own. Its screen has another name, or it would take the links to "Inbox" for its own. */
export type AlertsInBoxParamList = {
  /** `id` names the alert to open. */
  AlertInbox: {id?: string} | undefined;
};

const Stack = createPageStack<AlertsInBoxParamList>();

export function AlertsInBoxNavigator({route}: ScreenProps<'Inbox'>) {
  // A link brings its params to this screen, but to the inner one when it has launched the app.
  const link = route.params?.params;

  return (
    <Stack.Navigator>
      <Stack.Screen name="AlertInbox" options={{...TransitionPresets.SlideFromRightIOS, header: () => <InboxHeader />}}>
        {({route: inner}) => <AlertInbox link={link ?? inner.params} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
