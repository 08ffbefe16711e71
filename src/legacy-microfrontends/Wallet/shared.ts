// What the wallet's parts have in common, in one place for those who build on it.
export {
  GAMIFICATION_MODULE_BETA_TESTER,
  SHOW_EDIT_BANK_INFO,
  WALLET_DISBURSEMENT_ON_DEMAND,
  WALLET_SHOW_CREDIT_APPLICATION,
  WALLET_SHOW_NEW_POS_ACTIVATION_FLOW,
  WALLET_SHOW_REPORT_BANNER,
  wallet_show_moneyflow_banner,
} from './context/flagNames';
export {GlobalContext, useGlobalContext} from './context/GlobalContext';
export {GlobalContextProvider} from './context/GlobalContextProvider';
export {EVENTS} from './events';
export {
  ApiExtraIncomeProvider,
  ApiOrchestratorProvider,
  ApiPaymentsProvider,
  ApiTallimoProvider,
} from './services/apiProviders';
export {createServiceHook, SERVICE_HOOK_STATE} from './services/createServiceHook';
