import type {NavigatorScreenParams} from '@react-navigation/native';
import type {HelpParamList} from '@/legacy-microfrontends/Help/routes';
import type {WalletParamList} from '@/legacy-microfrontends/Wallet/routes';
import type {AuthParamList} from '@/modules/Auth/types';
import type {ContactParamList} from '@/modules/Contact/contactRoutes';
import type {Route} from '@/modules/core/navigation/routes';
import type {HomeParams} from '@/modules/HomeV2/homeRoutes';
import type {SetupParamList} from '@/modules/Onboarding/onboardingRoutes';
import type {ProfileParamList} from '@/modules/Profile/ProfileNavigator';
import type {featureRoutes} from './featureRoutes';

export type TabParamList = {
  Home: HomeParams;
  Tables: undefined;
  /** `tabId` "0" shows the sales, "1" the expenses. */
  Balance: {tabId?: '0' | '1'; topbarSearch?: string} | undefined;
  Debts: ContactParamList['Debts'];
  Inventory: {topbarSearch?: string} | undefined;
};

/** The modules embedded in the app have stacks of their own. */
type ModuleParamList = {
  NEW_HELP: NavigatorScreenParams<HelpParamList> | undefined;
  Wallet: NavigatorScreenParams<WalletParamList> | undefined;
};

type ParamsOf<Routes> = {[Name in keyof Routes]: Routes[Name] extends Route<infer Params> ? Params : never};
type Together<Each> = (Each extends unknown ? (each: Each) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Every screen of the main stack, and the tabs, which open by their names from anywhere. */
type MainParamList = Together<ParamsOf<(typeof featureRoutes)[number]>> &
  ModuleParamList &
  TabParamList & {WelcomeTabs: NavigatorScreenParams<TabParamList> | undefined};

type Screens = MainParamList & SetupParamList & AuthParamList & Pick<ProfileParamList, 'EditUser'>;

declare global {
  namespace ReactNavigation {
    // The navigation library reads its screens from an interface of this name.
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends Screens {}
  }
}
