import {createStackNavigator, TransitionPresets} from '@react-navigation/stack';
import {useTranslation} from 'react-i18next';
import {TRANSLATIONS} from '@/data/tree/translations';
import {GlobalHeader} from '@/modules/core/design/GlobalHeader';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {AlertsInBoxParamList} from './alertsRoutes';

const AlertInboxLoad = placeholderScreen('Inbox');

const Stack = createStackNavigator<AlertsInBoxParamList>();

export function AlertsInBoxNavigator() {
  const {i18n} = useTranslation();
  const title = TRANSLATIONS[i18n.language === 'pt' ? 'pt-BR' : 'es-CO'].inBox.screenTitle;

  return (
    <Stack.Navigator>
      <Stack.Screen
        name="Inbox"
        component={AlertInboxLoad}
        options={{
          ...TransitionPresets.SlideFromRightIOS,
          title,
          header: () => <GlobalHeader isSimpleHeader title={title} />,
        }}
      />
    </Stack.Navigator>
  );
}
