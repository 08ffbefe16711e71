import {useEffect} from 'react';
import {Welcome} from '@/modules/Auth/screens/Welcome/Welcome';
import type {AuthParamList} from '@/modules/Auth/types';
import {GlobalHeader} from '@/modules/core/design/topBar/GlobalHeader';
import {createPageStack} from '@/modules/core/navigation/createPageStack';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {endSession} from '@/modules/core/session/endSession';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {launchScreen} from '@/platform/launchScreen';

const SignIn = lazyScreen(() => import('@/modules/Auth/screens/SignIn/SignIn'), 'SignIn');
const SignInPhone = lazyScreen(() => import('@/modules/Auth/screens/SignInPhone/SignInPhone'), 'SignInPhone');
const OTPValidation = lazyScreen(() => import('@/modules/Auth/screens/OTPValidation/OTPValidation'), 'OTPValidation');
const SingUpApple = lazyScreen(() => import('@/modules/Auth/screens/SingUpApple/SingUpApple'), 'SingUpApple');
const WebViewDocs = lazyScreen(() => import('@/modules/Auth/screens/WebViewDocs'), 'WebViewDocs');

const Stack = createPageStack<AuthParamList>();

/** What a person sees while nobody is signed in. */
export function AuthNavigator({routeName}: {routeName: keyof AuthParamList}) {
  const {user} = useStartingSession();

  useEffect(() => launchScreen.hide(), []);

  useEffect(() => {
    // The account can also be gone without a sign-out here, such as after one in another tab.
    if (user) endSession().catch(() => {});
  }, [user]);

  return (
    <Stack.Navigator
      initialRouteName={routeName}
      screenOptions={{
        header: () => <GlobalHeader isSimpleHeader customStyle={{backgroundColor: '#fff'}} />,
        cardStyle: {backgroundColor: '#fff'},
      }}
    >
      <Stack.Screen name="Welcome" component={Welcome} options={{headerShown: false}} />
      <Stack.Screen name="SignIn" component={SignIn} />
      <Stack.Screen name="SignInPhone" component={SignInPhone} />
      <Stack.Screen name="OTPValidation" component={OTPValidation} />
      <Stack.Screen name="SingUpApple" component={SingUpApple} />
      <Stack.Screen name="WebViewDocs" component={WebViewDocs} />
    </Stack.Navigator>
  );
}
