import {createStackNavigator} from '@react-navigation/stack';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {ProfileParamList} from './profileRoutes';

const MenuNavigator = placeholderScreen('Profile');
const UserProfile = placeholderScreen('EditUser');
const WebViewDocs = placeholderScreen('WebViewDocs');

const Stack = createStackNavigator<ProfileParamList>();

export function ProfileNavigator() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="Profile" component={MenuNavigator} />
      <Stack.Screen name="EditUser" component={UserProfile} />
      <Stack.Screen name="WebViewDocs" component={WebViewDocs} options={{headerShown: false}} />
    </Stack.Navigator>
  );
}
