import type {StackNavigationOptions} from '@react-navigation/stack';
import {FontTypes} from 'native-ui-kit';
import {GoBackArrow} from '@/modules/core/design/legacy/commons/GoBackArrow';
import {theme} from '@/modules/core/design/legacy/commons/theme';
import {createPageStack} from '@/modules/core/navigation/createPageStack';
import {engagement} from '@/platform/engagement';
import {EVENTS} from './events';
import {useSelectTranslations} from './hooks/useSelectTranslations';
import {HelpFaqsDetailsPage} from './pages/HelpFaqsDetailsPage';
import {HelpFaqsPage} from './pages/HelpFaqsPage';
import {HelpMainActionsPage} from './pages/HelpMainActionsPage';
import {HelpMainPage} from './pages/HelpMainPage';
import {HELP_ROUTES, type HelpParamList} from './routes';

const Stack = createPageStack<HelpParamList>();

const {FONT_SIZE, PALETTE} = theme.TallimoTheme;

const stackOptions: StackNavigationOptions = {
  gestureDirection: 'horizontal',
  headerTitleAlign: 'center',
  headerTitleStyle: {
    color: PALETTE.secondarys.secondary700,
    fontFamily: FontTypes.Bold,
    fontSize: FONT_SIZE.xl,
  },
  headerStyle: {backgroundColor: PALETTE.primary, boxShadow: 'none', borderBottomWidth: 0},
  headerLeft: ({onPress}) => <GoBackArrow border={false} styleBackground={PALETTE.white} onPress={onPress} />,
};

/** Lets the engagement service know who has read the questions. */
function reportHelpClosed() {
  engagement.logEvent(EVENTS.BRAZE.HELP_CLOSED);
  engagement.reportInAppMessage(EVENTS.BRAZE.HELP_CLOSED);
}

export function HelpNavigator() {
  const titles = useSelectTranslations().T.navigation;

  return (
    <Stack.Navigator initialRouteName={HELP_ROUTES.MAIN_ACTIONS} screenOptions={stackOptions}>
      <Stack.Screen
        name={HELP_ROUTES.MAIN_ROUTE}
        component={HelpMainPage}
        options={{title: titles.titleListCategories}}
        listeners={{beforeRemove: reportHelpClosed}}
      />
      <Stack.Screen
        name={HELP_ROUTES.QUESTIONS_CATEGORY}
        component={HelpFaqsPage}
        options={{title: titles.titleCategory}}
      />
      <Stack.Screen
        name={HELP_ROUTES.QUESTIONS_DETAILS}
        component={HelpFaqsDetailsPage}
        options={{title: titles.titleDetail}}
      />
      <Stack.Screen
        name={HELP_ROUTES.MAIN_ACTIONS}
        component={HelpMainActionsPage}
        options={{title: titles.titleMainActions}}
      />
    </Stack.Navigator>
  );
}
