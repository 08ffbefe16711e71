import {createStackNavigator} from '@react-navigation/stack';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {AlertsInBoxParamList} from './alertsRoutes';

const AlertInboxLoad = placeholderScreen('Inbox');

const Stack = createStackNavigator<AlertsInBoxParamList>();

export function AlertsInBoxNavigator() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="Inbox" component={AlertInboxLoad} />
    </Stack.Navigator>
  );
}
