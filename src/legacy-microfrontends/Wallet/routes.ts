import type {NavigationProp} from '@react-navigation/native';
import type {StackScreenProps} from '@react-navigation/stack';

/** The wallet's own route names; "Wallet" is the screen of the main stack that holds the others. */
export const ROUTES = {
  MONEY_FLOW: 'money-flow',
  WALLET_HOME: 'wallet-home',
  LOAD_STORE: 'wallet-load-store',
  WALLET_NAVIGATION_STACK: 'Wallet',
  WALLET_POS_WEBVIEW: 'pos-webview',
  SEE_MORE_SCREEN: 'see-more-screen',
  BANK_INFORMATION: 'bank-information',
  WALLET_CREDIT_WEBVIEW: 'credit-webview',
  TRANSACTION_DETAIL: 'transaction-detail',
  CONSIGMENT_HISTORY: 'consignment-history',
  DISBURSEMENT_DETAIL: 'disbursement-detail',
  VERIFY_DISBURSEMENT: 'verify-disbursement',
  NEGATIVE_ENTRY_DETAIL: 'negative-entry-detail',
  EDIT_BANK_INFORMATION: 'edit-bank-information',
  WALLET_CREDIT_APPLICATION: 'credit-application',
  VALUE_PROP_WALLET_FIRST_SECTION: 'vp-wallet-first',
  VALUE_PROP_WALLET_FINAL_SECTION: 'vp-wallet-final',
  VALUE_PROP_WALLET_SECOND_SECTION: 'vp-wallet-second',
  INFORMATION_MPOS: 'information-mpos',
  DISBURSEMENT_ON_DEMAND_DETAIL: 'disbursement_on_demand_detail',
} as const;

/** The app's own screens around the wallet. */
export const EXTERNAL_NAVIGATION_ROUTES = {
  APP_HOME: 'Home',
  PAYMENTS_LOADING: 'PaymentsLoading',
  MAIN_NAVIGATION_STACK: 'WelcomeTabs',
  PAYMENTS_NAVIGATION_STACK: 'Payments',
  PAYMENTS_ONBOARDING: 'ServicePresentation',
  EXTRA_INCOME_WEBVIEW: 'ExtraIncomeWebview',
  EXTRA_INCOME_NAVIGATION_STACK: 'ExtraIncome',
  DELIVERY_NAVIGATION_STACK: 'DeliveryNavigator',
} as const;

export type WalletParamList = {
  'wallet-load-store': undefined;
  'vp-wallet-first': undefined;
  'vp-wallet-second': undefined;
  'vp-wallet-final': undefined;
  'wallet-home': undefined;
  'see-more-screen': undefined;
  'consignment-history': undefined;
  'transaction-detail': {transactionId: string; transactionOrigin?: string; hasTransactionError?: boolean};
  'negative-entry-detail': {
    transactionId: string;
    item: {date: string; value: number; description: string; origin: string};
  };
  'disbursement-detail': {disbursementId: string};
  'pos-webview': undefined;
  'credit-webview': undefined;
  'credit-application': Record<string, unknown> | undefined;
  'bank-information': undefined;
  'edit-bank-information':
    | {
        /** Where to go on after saving, if not at the account. */
        returnTo?: 'verify-disbursement';
        /** The account on the page before; empty where that said that there is none. */
        shownAccount?: object;
      }
    | undefined;
  'information-mpos': undefined;
  'money-flow': undefined;
  'verify-disbursement': undefined;
  disbursement_on_demand_detail: {disbursementId: string};
};

/** What a screen of the wallet's stack is given: `({route}: WalletScreenProps<'transaction-detail'>)`. */
export type WalletScreenProps<Name extends keyof WalletParamList> = StackScreenProps<WalletParamList, Name>;

/** Leads from one screen of the wallet to another. */
export type WalletNavigation = NavigationProp<WalletParamList>;
