/*
 * Builds the stack of screens from the route tables of the features. The tables are flattened
 * once, when the module loads, and split into pages, which get the top bar, and sheets, which get
 * the modal options. On each render the tab flags decide whether debts and tables are also added
 * as pages.
 */
import type {StackHeaderProps} from '@react-navigation/stack';
import {GlobalHeader} from '@/modules/core/design/topBar/GlobalHeader';
import {createPageStack} from '@/modules/core/navigation/createPageStack';
import {titled, type Route, type ScreenOptions} from '@/modules/core/navigation/routes';
import {TablesPage} from '@/modules/core/webView/TablesPage';
import {useLostWrites} from '@/modules/core/writes/useLostWrites';
import {ExternalTallimoModules} from './embedded/ExternalTallimoModules';
import {ShareContextProvider} from './embedded/ShareContextProvider';
import {useWaitingLink} from './links/useWaitingLink';
import {featureRoutes} from './routes/featureRoutes';
import {globalModalScreenOptions} from './routes/globalModalScreenOptions';
import {useIsDebtsTabEnable} from './tabs/mainTabs';
import {WelcomeTabs} from './tabs/WelcomeTabs';

/**
 * Created outside the component, because a new stack on each render would remount all its screens.
 */
const Stack = createPageStack();

/**
 * Names must be unique across all the tables, since they end up in one navigator and also serve as
 * React keys.
 */
const screens: [name: string, route: Route][] = featureRoutes.flatMap((routes) => Object.entries(routes));
const pages = screens.filter(([, {isSheet}]) => !isSheet);
const sheets = screens.filter(([, {isSheet}]) => isSheet);

const withTopBar = {
  headerShown: true,
  // The bar takes its props from the options of the screen being shown, so a route sets its own
  // header there.
  header: ({options}: StackHeaderProps) => <GlobalHeader {...(options as ScreenOptions).globalHeaderProps} />,
};

const renderScreen = ([name, {component, options}]: [name: string, route: Route]) => (
  <Stack.Screen key={name} name={name} component={component} options={options as ScreenOptions} />
);

/** Everything that opens once a store is chosen. */
export function MainNavigator({initialRouteName = 'WelcomeTabs'}: {initialRouteName?: string}) {
  // With the debts tab on, the `Debts` page is filtered out; with the tables tab off, a `Tables`
  // page is added. Either way a link to the name finds one target.
  const {isDebtsTabEnable, isTablesTabEnable} = useIsDebtsTabEnable();
  useWaitingLink();
  useLostWrites();

  return (
    <ShareContextProvider>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={{headerShown: false}}>
        <Stack.Screen name="WelcomeTabs" component={WelcomeTabs} />

        <Stack.Group screenOptions={withTopBar}>
          {/* A name is either a tab or a page, never both. */}
          {pages.filter(([name]) => !(name === 'Debts' && isDebtsTabEnable)).map(renderScreen)}
          {!isTablesTabEnable && (
            <Stack.Screen
              name="Tables"
              component={TablesPage}
              options={titled('welcome.bottomTabs.bottomNavTables', {hasHelpIcon: true}) as object}
            />
          )}
        </Stack.Group>

        <Stack.Group screenOptions={globalModalScreenOptions}>{sheets.map(renderScreen)}</Stack.Group>

        {ExternalTallimoModules.MAIN.render(Stack)}
      </Stack.Navigator>
    </ShareContextProvider>
  );
}
