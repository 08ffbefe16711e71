import type {Switches} from '../services/switches';

/** Which parts of the wallet a store has; the app asks for the same flags. */
export function readFlags({flags, personalFlags}: Switches, storeId: string, userId: string) {
  const isOn = (name: string, key: string) => (personalFlags[key]?.[name] ?? flags[name]) === 'on';
  return {
    hasQuickPayouts: isOn('WALLET_DISBURSEMENT_ON_DEMAND', storeId),
    hasReports: isOn('wallet_report_banner', storeId),
    hasRewards: isOn('GAMIFICATION_MODULE_BETA_TESTER', storeId),
    hasCredit: isOn('wallet_show_credit_quick_access_btn', storeId),
    hasRecharges: isOn('wallet_show_moneyflow_banner', userId),
    canEditAccount: isOn('WALLET_SHOW_EDIT_BANK_INFO', userId),
  };
}
