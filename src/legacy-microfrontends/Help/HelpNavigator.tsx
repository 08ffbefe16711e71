import {createStackNavigator} from '@react-navigation/stack';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {HELP_ROUTES, type HelpParamList} from './routes';

const HelpMainPage = placeholderScreen('NEW_HELP');
const HelpFaqsPage = placeholderScreen('QUESTIONS_CATEGORY');
const HelpFaqsDetailsPage = placeholderScreen('QUESTIONS_DETAILS');
const HelpMainActionsPage = placeholderScreen('MAIN_ACTIONS');

const Stack = createStackNavigator<HelpParamList>();

export function HelpNavigator() {
  return (
    <Stack.Navigator initialRouteName={HELP_ROUTES.MAIN_ACTIONS}>
      <Stack.Screen name={HELP_ROUTES.MAIN_ROUTE} component={HelpMainPage} />
      <Stack.Screen name={HELP_ROUTES.QUESTIONS_CATEGORY} component={HelpFaqsPage} />
      <Stack.Screen name={HELP_ROUTES.QUESTIONS_DETAILS} component={HelpFaqsDetailsPage} />
      <Stack.Screen name={HELP_ROUTES.MAIN_ACTIONS} component={HelpMainActionsPage} />
    </Stack.Navigator>
  );
}
