import {createStackNavigator, type StackHeaderProps} from '@react-navigation/stack';
import {useTranslation} from 'react-i18next';
import {contactsV2Routes} from '@/modules/Contact/contactsV2Routes';
import {unavailableRoutes} from '@/modules/HomeV2/unavailableRoutes';
import {productScannerRoutes} from '@/modules/Inventory/productScannerRoutes';
import {movementsRoutes} from '@/modules/Movements/movementsRoutes';
import {REGISTER_SUSPENDED_ROUTE} from '@/modules/Onboarding/onboardingRoutes';
import {storeRoutes} from '@/modules/Onboarding/storeRoutes';
import {printerRoutes} from '@/modules/Transactions/printerRoutes';
import {transactionRoutes} from '@/modules/Transactions/transactionRoutes';
import {GlobalHeader} from '../design/GlobalHeader';
import {embeddedRoutes} from '../embedded/embeddedRoutes';
import {TablesPage} from '../webView/TablesPage';
import {useIsDebtsTabEnable} from './mainTabs';
import type {RouteRecord, ScreenOptions, ScreenOptionsArguments} from './RouteRecord';
import {globalModalScreenOptions, sharedModals} from './sharedModals';
import {sharedRoutes} from './sharedRoutes';
import {WelcomeTabs} from './WelcomeTabs';

const Stack = createStackNavigator();

const featureRoutes: RouteRecord[] = [
  ...productScannerRoutes,
  ...transactionRoutes,
  ...storeRoutes,
  ...contactsV2Routes,
  ...movementsRoutes,
  ...printerRoutes,
  ...unavailableRoutes,
];

const withTopBar = {
  headerShown: true,
  // Without it a browser scrolls the whole page, with the top bar and the footer.
  cardStyle: {flex: 1},
  header: ({options}: StackHeaderProps) => <GlobalHeader {...(options as ScreenOptions).globalHeaderProps} />,
};

const renderScreen = (route: RouteRecord) => (
  <Stack.Screen key={route.name} {...(route as RouteRecord & {options?: ScreenOptions})} />
);

/** Everything that opens once a store is chosen. */
export function MainNavigator({initialRouteName = 'WelcomeTabs'}: {initialRouteName?: string}) {
  const {t} = useTranslation();
  const {isDebtsTabEnable, isTablesTabEnable} = useIsDebtsTabEnable();

  const tablesOptions: ScreenOptions = {
    headerShown: true,
    globalHeaderProps: {title: t('welcome.bottomTabs.bottomNavTables'), hasHelpIcon: true, isSimpleHeader: true},
  };

  // A name is either a tab or a page, never both.
  const pages = sharedRoutes.filter(({name}) => !(name === 'Debts' && isDebtsTabEnable));

  return (
    <Stack.Navigator initialRouteName={initialRouteName} screenOptions={{headerShown: false}}>
      <Stack.Screen name="WelcomeTabs" component={WelcomeTabs} options={{headerShown: false}} />

      <Stack.Group screenOptions={{...withTopBar, cardStyle: {flex: 1, backgroundColor: '#fff'}}}>
        {pages.map(({options, ...route}) =>
          renderScreen({
            ...route,
            options:
              typeof options === 'function'
                ? (screen: Omit<ScreenOptionsArguments, 't'>) => options({...screen, t})
                : options,
          }),
        )}
        {!isTablesTabEnable && renderScreen({name: 'Tables', component: TablesPage, options: tablesOptions})}
      </Stack.Group>

      <Stack.Group screenOptions={withTopBar}>{featureRoutes.map(renderScreen)}</Stack.Group>

      {renderScreen(REGISTER_SUSPENDED_ROUTE)}

      <Stack.Group screenOptions={globalModalScreenOptions}>{sharedModals.map(renderScreen)}</Stack.Group>

      {embeddedRoutes.map(({name, component}) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
