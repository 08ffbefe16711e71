import {createStackNavigator} from '@react-navigation/stack';
import {useTranslation} from 'react-i18next';
import {GlobalHeader} from '@/modules/core/design/GlobalHeader';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {HELP_ROUTES, type HelpParamList} from './routes';

const HelpMainPage = placeholderScreen('NEW_HELP');
const HelpFaqsPage = placeholderScreen('QUESTIONS_CATEGORY');
const HelpFaqsDetailsPage = placeholderScreen('QUESTIONS_DETAILS');
const HelpMainActionsPage = placeholderScreen('MAIN_ACTIONS');

const TITLES = {
  es: {help: 'Ayuda', category: 'Categoria', question: 'Pregunta'},
  pt: {help: 'Ajuda', category: 'Categoria', question: 'Pergunta'},
};

const Stack = createStackNavigator<HelpParamList>();

export function HelpNavigator() {
  const {i18n} = useTranslation();
  const {help, category, question} = TITLES[i18n.language === 'pt' ? 'pt' : 'es'];

  return (
    <Stack.Navigator
      initialRouteName={HELP_ROUTES.MAIN_ACTIONS}
      screenOptions={{header: ({options}) => <GlobalHeader isSimpleHeader title={options.title} />}}
    >
      <Stack.Screen name={HELP_ROUTES.MAIN_ROUTE} component={HelpMainPage} options={{title: help}} />
      <Stack.Screen name={HELP_ROUTES.QUESTIONS_CATEGORY} component={HelpFaqsPage} options={{title: category}} />
      <Stack.Screen name={HELP_ROUTES.QUESTIONS_DETAILS} component={HelpFaqsDetailsPage} options={{title: question}} />
      <Stack.Screen name={HELP_ROUTES.MAIN_ACTIONS} component={HelpMainActionsPage} options={{title: help}} />
    </Stack.Navigator>
  );
}
