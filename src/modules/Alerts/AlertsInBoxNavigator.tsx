import {createStackNavigator, TransitionPresets} from '@react-navigation/stack';
import {GlobalHeader} from '@/modules/core/design/GlobalHeader';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {AlertsInBoxParamList} from './alertsRoutes';

const AlertInboxLoad = placeholderScreen('Inbox');

const Stack = createStackNavigator<AlertsInBoxParamList>();

export function AlertsInBoxNavigator() {
  const {screenTitle: title} = useLanguageContext().inBox;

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
