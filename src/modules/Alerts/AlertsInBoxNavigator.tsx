import {createStackNavigator, TransitionPresets} from '@react-navigation/stack';
import type {AlertsInBoxParamList} from './alertsRoutes';
import {AlertInbox} from './screens/Inbox/AlertInbox';
import {InboxHeader} from './screens/Inbox/InboxHeader';

const Stack = createStackNavigator<AlertsInBoxParamList>();

export function AlertsInBoxNavigator() {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="Inbox"
        component={AlertInbox}
        options={{...TransitionPresets.SlideFromRightIOS, header: () => <InboxHeader />}}
      />
    </Stack.Navigator>
  );
}
