import {createStackNavigator, TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack';
import {useTheme} from 'native-ui-kit';
import {GlobalHeader} from '@/modules/core/design/GlobalHeader';
import {onboardingRoutes, REGISTER_SUSPENDED_ROUTE, type SetupParamList} from './onboardingRoutes';

const Stack = createStackNavigator<SetupParamList>();

/** Where a user without a store creates the first one. */
export function SetupNavigator() {
  const {theme} = useTheme();
  const {neutrals, primary} = theme.colors;
  const headerColours: Partial<Record<keyof SetupParamList, string>> = {
    SocialProof: primary.primary_500,
    Summary: primary.primary_400,
  };

  return (
    <Stack.Navigator initialRouteName="CreateStore">
      <Stack.Screen
        name={REGISTER_SUSPENDED_ROUTE.name}
        component={REGISTER_SUSPENDED_ROUTE.component}
        options={{headerShown: false}}
      />
      {onboardingRoutes.map(({name, component, goBack}) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={({navigation}): StackNavigationOptions => ({
            ...(name === 'SocialProof' && {...TransitionPresets.SlideFromRightIOS, headerMode: 'screen'}),
            header: () => (
              <GlobalHeader
                isSimpleHeader
                customStyle={{backgroundColor: headerColours[name] ?? neutrals.white}}
                onGoBack={() => goBack && navigation.navigate(goBack, undefined, {pop: true})}
              />
            ),
          })}
        />
      ))}
    </Stack.Navigator>
  );
}
