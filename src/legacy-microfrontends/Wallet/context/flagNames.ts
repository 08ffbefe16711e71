/** Each is switched for a store or a user. */
export const FLAGS = {
  GAMIFICATION_MODULE_BETA_TESTER: 'GAMIFICATION_MODULE_BETA_TESTER',
  WALLET_SHOW_NEW_POS_ACTIVATION_FLOW: 'WALLET_SHOW_NEW_POS_ACTIVATION_FLOW',
  wallet_show_moneyflow_banner: 'wallet_show_moneyflow_banner',
  WALLET_SHOW_CREDIT_APPLICATION: 'wallet_show_credit_quick_access_btn',
  WALLET_SHOW_REPORT_BANNER: 'wallet_report_banner',
  WALLET_DISBURSEMENT_ON_DEMAND: 'WALLET_DISBURSEMENT_ON_DEMAND',
  SHOW_EDIT_BANK_INFO: 'WALLET_SHOW_EDIT_BANK_INFO',
  showSalesByShipment: 'wallet_showSalesByShipment',
} as const;
