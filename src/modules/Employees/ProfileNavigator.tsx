import {createStackNavigator} from '@react-navigation/stack';
import {GlobalHeader} from '@/modules/core/design/GlobalHeader';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {useSession} from '@/modules/core/session/SessionContext';
import type {ProfileParamList} from './employeesRoutes';

const MenuNavigator = placeholderScreen('Profile');
const UserProfile = placeholderScreen('EditUser');
const WebViewDocs = placeholderScreen('WebViewDocs');

const Stack = createStackNavigator<ProfileParamList>();

export function ProfileNavigator() {
  const {store} = useSession();

  return (
    <Stack.Navigator
      screenOptions={{header: ({options}) => <GlobalHeader isSimpleHeader title={options.title} />}}
    >
      <Stack.Screen name="Profile" component={MenuNavigator} options={{title: store.name}} />
      <Stack.Screen name="EditUser" component={UserProfile} options={{title: 'profile.editProfile.title'}} />
      <Stack.Screen name="WebViewDocs" component={WebViewDocs} options={{headerShown: false}} />
    </Stack.Navigator>
  );
}
