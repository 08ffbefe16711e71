import type {NavigatorScreenParams} from '@react-navigation/native';
import type {HelpParamList} from '@/legacy-microfrontends/Help/routes';
import type {WalletParamList} from '@/legacy-microfrontends/Wallet/routes';
import type {AlertsInBoxParamList} from '@/modules/Alerts/alertsRoutes';
import type {AuthParamList} from '@/modules/Auth/types';
import type {BottomSheetParamList} from '@/modules/Contact/bottomSheetRoutes';
import type {ContactsV2ModalsParamList, ContactsV2ParamList} from '@/modules/Contact/contactsV2Routes';
import type {DebtsParamList} from '@/modules/Contact/debtsRoutes';
import type {EmployeesModalsParamList, EmployeesParamList} from '@/modules/Employees/employeesRoutes';
import type {ProfileParamList} from '@/modules/Employees/profileRoutes';
import type {HomeParams} from '@/modules/HomeV2/homeRoutes';
import type {UnavailableParamList} from '@/modules/HomeV2/unavailableRoutes';
import type {InventoryModalsParamList, InventoryParamList} from '@/modules/Inventory/inventoryRoutes';
import type {ProductScannerParamList} from '@/modules/Inventory/productScannerRoutes';
import type {MovementsModalsParamList, MovementsParamList} from '@/modules/Movements/movementsRoutes';
import type {DigitalMenuParamList} from '@/modules/Onboarding/digitalMenuRoutes';
import type {OnboardingModalsParamList, SetupParamList} from '@/modules/Onboarding/onboardingRoutes';
import type {StoreModalParamList, StoreParamList} from '@/modules/Onboarding/storeRoutes';
import type {StatisticsParamList} from '@/modules/Statistics/statisticsRoutes';
import type {PrinterParamList} from '@/modules/Transactions/printerRoutes';
import type {TransactionModalsParamList, TransactionParamList} from '@/modules/Transactions/transactionRoutes';

export type TabParamList = {
  Home: HomeParams;
  Tables: undefined;
  /** `tabId` "0" shows the sales, "1" the expenses. */
  Balance: {tabId?: '0' | '1'; topbarSearch?: string} | undefined;
  Debts: DebtsParamList['Debts'];
  Inventory: {topbarSearch?: string} | undefined;
};

/** Screens that the shell itself brings to the main stack. */
type ShellParamList = {
  WelcomeTabs: NavigatorScreenParams<TabParamList> | undefined;
  Inbox: NavigatorScreenParams<AlertsInBoxParamList> | undefined;
  Profile: NavigatorScreenParams<ProfileParamList> | undefined;
  NEW_HELP: NavigatorScreenParams<HelpParamList> | undefined;
  Wallet: NavigatorScreenParams<WalletParamList> | undefined;
  DetailBanner: {id?: string; imageUrl?: string; title?: string; description?: string; externalLink?: string};
  VirtualAssistant: {suggestedItem?: {url?: string}} | undefined;
  legalNotification: undefined;
  CompleteProfileModal: undefined;
};

/** Every screen of the main stack, and the tabs, which open by their names from anywhere. */
export type MainParamList = ShellParamList &
  TabParamList &
  BottomSheetParamList &
  ContactsV2ModalsParamList &
  ContactsV2ParamList &
  DebtsParamList &
  DigitalMenuParamList &
  EmployeesModalsParamList &
  EmployeesParamList &
  InventoryModalsParamList &
  InventoryParamList &
  MovementsModalsParamList &
  MovementsParamList &
  OnboardingModalsParamList &
  PrinterParamList &
  ProductScannerParamList &
  StatisticsParamList &
  StoreModalParamList &
  StoreParamList &
  TransactionModalsParamList &
  TransactionParamList &
  UnavailableParamList;

type Screens = MainParamList & SetupParamList & AuthParamList & Pick<ProfileParamList, 'EditUser'>;

export type RootParamList = Screens;

declare global {
  namespace ReactNavigation {
    // The navigation library reads its screens from an interface of this name.
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends Screens {}
  }
}
