import {createStackNavigator} from '@react-navigation/stack';
import {useTheme} from 'native-ui-kit/theme';
import {FontTypes} from 'native-ui-kit/typography';
import {GoBackArrow} from '@/modules/core/design/legacy/commons/GoBackArrow';
import {engagement} from '@/platform/engagement';
import {useSelectTranslations} from './hooks/useSelectTranslations';
import {HelpFaqsDetailsPage} from './pages/HelpFaqsDetailsPage';
import {HelpFaqsPage} from './pages/HelpFaqsPage';
import {HelpMainActionsPage} from './pages/HelpMainActionsPage';
import {HelpMainPage} from './pages/HelpMainPage';
import {HELP_ROUTES, type HelpParamList} from './routes';

const Stack = createStackNavigator<HelpParamList>();

/** Lets the engagement service know who has read the questions. */
function reportHelpClosed() {
  engagement.logEvent('app_help_closed');
  engagement.reportInAppMessage('app_help_closed');
}

export function HelpNavigator() {
  const titles = useSelectTranslations().T.navigation;
  const {colors, typographies} = useTheme().theme;

  return (
    <Stack.Navigator
      initialRouteName={HELP_ROUTES.MAIN_ACTIONS}
      screenOptions={{
        headerTitleAlign: 'center',
        headerTitleStyle: {...typographies.l, color: colors.neutrals.black, fontFamily: FontTypes.Bold},
        headerStyle: {backgroundColor: colors.primary.primary_500, boxShadow: 'none', borderBottomWidth: 0},
        headerLeft: ({onPress}) => (
          <GoBackArrow border={false} styleBackground={colors.neutrals.white} onPress={onPress} />
        ),
      }}
    >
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
