import {createStackNavigator, TransitionPresets} from '@react-navigation/stack';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import type {AlertsInBoxParamList} from './alertsRoutes';
import {AlertInbox} from './screens/Inbox/AlertInbox';
import {InboxHeader} from './screens/Inbox/InboxHeader';

const Stack = createStackNavigator<AlertsInBoxParamList>();

export function AlertsInBoxNavigator({route}: ScreenProps<'Inbox'>) {
  // A link brings its params to this screen, but to the inner one when it has launched the app.
  const link = route.params?.params;

  return (
    <Stack.Navigator>
      <Stack.Screen
        name="AlertInbox"
        options={{...TransitionPresets.SlideFromRightIOS, header: () => <InboxHeader />}}
      >
        {({route: inner}) => <AlertInbox link={link ?? inner.params} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
