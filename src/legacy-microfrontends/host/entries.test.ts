import * as shell from '@/modules/core/shell';
import * as navigation from '@/modules/core/shell/navigation';
import * as help from '../Help';
import * as wallet from '../Wallet';
import * as walletHooks from '../Wallet/hooks';
import * as walletShared from '../Wallet/shared';
import * as appConstants from './appConstants';
import * as commons from './commons';
import * as hooks from './hooks';
import * as services from './services';
import * as utilities from './utilities';

const entries = {
  commons: {
    members: commons,
    names: `
      Config Auth ROLE ROLE_MAP RESTRICTION ADMINRESTRICTIONS EMPLOYEERESTRICTIONS EMPLOYEELIMITEDRESTRICTIONS
      PERMISSIONS useCheckAllowedActions ROUTES MODULES CONTACT_TYPES useGetRewardsPoints GetServicesProvider
      useSession SessionContextProvider GlobalContext useGlobalContext LanguageContextProvider useLanguageContext
      useTranslation ApiProvider Logger EventBuilder EventOperators NewGlobalEvent EventNames SplitIOTreatmentNames
      useSplitIO SplitIOContextProvider useSplitFeature useSomeSplitFeature useEverySplitFeature SomeSplitFeature
      EverySplitFeature withSplitContext ShareContext useGetPOSUrl getUUID withLoading useOSPlatform useBackPress
      theme IconButton ContentHolder MaskedLoaderMovementsDetails

      CONTACT_TYPE_ID ORIGIN_TYPE_ID TRANSACTION_STATUS_ID SPEND_CATEGORY_TYPES SPEND_CATEGORY_ID_TO_SPEND_CATEGORY_MAP
      COUNTRIES TRANSACTION_TYPE_ID TRANSACTION_TYPES TRANSACTION_TYPE transaction_types transaction_types_personal
      TRANSACTION_STATUS PAYMENT_TYPES DELIVERY_TYPE OriginTypes IVA_VALUE IvaValueMap ivaValue TIP_TYPE TipType
      PAYMENT_TYPE_SIMULATOR PaymentTypeSimulator paymentTypeSimulator contactTypes userTypes userStatus
      transactionStatus transactionTypes transactionTypesPersonal transactionTypesInternalization paymentTypes
      transactionOrigin NoInformation SERVICE_TYPE UPLOAD_METHODS PAYMENTS_STATUS CatalogStatus DOCUMENTS_ID
      documents_id IDENTIFICATION_SIDE FILE_STATUS DOCUMENTS_STATUS PROCESS_STATUS_ID LINK_PAYMENT_STATUS
      LINK_PAYMENT_STATUS_TEXT COUNTRIES_ACRONYMOUS DateTabSelected PRODUCT_SHOW_TYPE STOCK_CONFIG PAYMENT_METHOD
      payment_methods PAYMENTS_ENABLED SHOW_ORDERS_BUTTON StoreTypeKeys storeTypesMap STORE_PERSONAL PersonalStoresIds
      storeDocumentTypesMap documentTypesMap documentTypesToPaymentMap accountTypesMap banksMap
    `,
  },
  hooks: {
    members: hooks,
    names: `
      useAsyncStorage useBackPress FIRST_TIMES_KEY useFirstTimeUses useGetEmployeesInfo useGoBackActionByParams
      useIsNavbarExperiment useSplitIO useSplitIO2 useSplitIOV3 useObservable usePermissionsToast useSearch
      useToastAdapter useTranslation
    `,
  },
  utilities: {
    members: utilities,
    names: `
      CONTACT_TYPES STORE_TYPES formatDate formatterCurrency capitalize resetNavigation
      getIndexStoreWithMoreTransactions childrenOrDefault debouncePress NewGlobalEvent NewAnalyticsEvent
      NewSingularEvent NewAmplitudeEvent NewBrazeEvent eventSelectionWithOrigin LoggerLocal InfoLogger
      verifyCameraPermission
    `,
  },
  services: {members: services, names: 'getTotalTransactionsByStore'},
  appConstants: {
    members: appConstants,
    names: `
      COUNTRIES_V2_BY_ENV TRANSLATIONS_BY_ENV FAQ_TALLIMO_BY_ENV FAQ_PAYMENTS_BY_ENV MIN_APP_VERSION_BY_ENV
      TALLIMO_COMMISSION_BY_ENV HELP_VIDEOS_BY_ENV WORK_OFFLINE_BY_ENV HOME_WALKTHROUGH_SHOWED APP_URL_TO_STORE
      COUNTRIES_V2 TRANSLATIONS FAQ_TALLIMO FAQ_PAYMENTS HELP_VIDEOS TALLIMO_COMMISSION LogTypes SplitIOTreatmentNames
    `,
  },
  help: {members: help, names: 'HelpApp HELP_ROUTES'},
  wallet: {members: wallet, names: 'WalletApp WALLET_LINKING_ROUTES'},
  'wallet/shared': {
    members: walletShared,
    names: `
      EVENTS GlobalContext GlobalContextProvider useGlobalContext createServiceHook SERVICE_HOOK_STATE
      ApiTallimoProvider ApiOrchestratorProvider ApiExtraIncomeProvider ApiPaymentsProvider
      GAMIFICATION_MODULE_BETA_TESTER WALLET_SHOW_NEW_POS_ACTIVATION_FLOW wallet_show_moneyflow_banner
      WALLET_SHOW_CREDIT_APPLICATION WALLET_SHOW_REPORT_BANNER WALLET_DISBURSEMENT_ON_DEMAND
    `,
  },
  'wallet/hooks': {
    members: walletHooks,
    names: `
      useBackPress useSplitIO useModalState
      GAMIFICATION_MODULE_BETA_TESTER WALLET_SHOW_NEW_POS_ACTIVATION_FLOW wallet_show_moneyflow_banner
      SHOW_EDIT_BANK_INFO showSalesByShipment
    `,
  },
  shell: {members: shell, names: 'BusinessLogicInit ExternalTallimoModules InternalTallimoModules'},
  navigation: {members: navigation, names: 'MainNavigator ScreenOptions Welcome'},
};

const isEmpty = (member: unknown) =>
  member instanceof Map ? member.size === 0 : !member || (typeof member === 'object' && !Object.keys(member).length);

it.each(Object.entries(entries))('%s offers all of its members', (_, {members, names}) => {
  const offered = new Map<string, unknown>(Object.entries(members));
  expect(names.match(/\w+/g)?.filter((name) => isEmpty(offered.get(name)))).toEqual([]);
});

it('offers the older of two things with one name', () => {
  expect(Object.keys(commons.SplitIOTreatmentNames)).toHaveLength(25);
  expect(commons.COUNTRIES).not.toHaveProperty('ESPANA');
  expect(commons.useSplitIO).not.toBe(hooks.useSplitIO);
});
