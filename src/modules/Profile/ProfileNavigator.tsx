import {useEffect, useEffectEvent} from 'react';
import {GlobalHeader} from '@/modules/core/design/topBar/GlobalHeader';
import {createPageStack} from '@/modules/core/navigation/createPageStack';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {useSession, useStartingSession} from '@/modules/core/session/SessionContext';
import {hideModal} from '@/modules/core/user/userFirstTimes';
import {MenuNavigator} from './screens/Menu/MenuNavigator';

const UserProfile = lazyScreen(() => import('./screens/EditUser/UserProfile'), 'UserProfile');
const WebViewDocs = lazyScreen(() => import('@/modules/Auth/screens/WebViewDocs'), 'WebViewDocs');

export type ProfileParamList = {
  Profile: undefined;
  EditUser: {user_id: string};
  WebViewDocs: {source: string; title: string};
};

const Stack = createPageStack<ProfileParamList>();

export function ProfileNavigator() {
  const {store} = useStartingSession();
  useSeenProfile();

  return (
    <Stack.Navigator screenOptions={{header: ({options}) => <GlobalHeader isSimpleHeader title={options.title} />}}>
      <Stack.Screen name="Profile" component={MenuNavigator} options={{title: store?.name ?? 'Tallimo'}} />
      <Stack.Screen name="EditUser" component={UserProfile} options={{title: 'profile.editProfile.title'}} />
      <Stack.Screen name="WebViewDocs" component={WebViewDocs} options={({route}) => ({title: route.params.title})} />
    </Stack.Navigator>
  );
}

/** Remembers that the user has found the profile. */
function useSeenProfile() {
  const {firstTimes, setFirstTimes, user} = useSession();

  const remember = useEffectEvent(() => {
    if (firstTimes.payment_tab === false) return;
    void hideModal({setFirstTimes, firstTimes, newFields: {payment_tab: false}, user_id: user.id});
  });
  useEffect(() => remember(), []);
}
