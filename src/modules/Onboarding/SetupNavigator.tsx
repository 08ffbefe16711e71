import {createStackNavigator} from '@react-navigation/stack';
import {onboardingRoutes, REGISTER_SUSPENDED_ROUTE, type SetupParamList} from './onboardingRoutes';

const Stack = createStackNavigator<SetupParamList>();

export function SetupNavigator() {
  return (
    <Stack.Navigator initialRouteName="CreateStore" screenOptions={{headerShown: false}}>
      <Stack.Screen name={REGISTER_SUSPENDED_ROUTE.name} component={REGISTER_SUSPENDED_ROUTE.component} />
      {onboardingRoutes.map(({name, component}) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
