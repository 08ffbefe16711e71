import type {createStackNavigator, StackNavigationOptions} from '@react-navigation/stack';
import type {ComponentType} from 'react';
import {HELP_ROUTES, HelpApp} from '@/legacy-microfrontends/Help';
import {WALLET_LINKING_ROUTES, WalletApp} from '@/legacy-microfrontends/Wallet';
import {MODULES} from '@/modules/core/navigation/moduleRoutes';

interface EmbeddedModule {
  module: keyof typeof MODULES;
  name: string;
  component: ComponentType;
  options?: StackNavigationOptions;
}

const modules: EmbeddedModule[] = [HelpApp, WalletApp];
const routes = modules.filter(({module}) => module === MODULES.MAIN);

/** The modules embedded in the app. What their screens take stands in `RootParamList`. */
export const ExternalTallimoModules = {
  /** None of them offers the app any. */
  hooks: {},
  MAIN: {
    routes,
    render: (Stack: ReturnType<typeof createStackNavigator>) =>
      routes.map(({name, component, options}) => (
        <Stack.Screen key={name} name={name} component={component} options={options} />
      )),
  },
  deeplink: {
    [HelpApp.name]: {path: HelpApp.name, screens: {[HELP_ROUTES.MAIN_ROUTE]: HELP_ROUTES.MAIN_ROUTE}},
    ...WALLET_LINKING_ROUTES,
  },
};
