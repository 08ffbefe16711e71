// Each is switched for a store or a user.
export const GAMIFICATION_MODULE_BETA_TESTER = 'GAMIFICATION_MODULE_BETA_TESTER';
export const WALLET_SHOW_NEW_POS_ACTIVATION_FLOW = 'WALLET_SHOW_NEW_POS_ACTIVATION_FLOW';
export const wallet_show_moneyflow_banner = 'wallet_show_moneyflow_banner';
export const WALLET_SHOW_CREDIT_APPLICATION = 'wallet_show_credit_quick_access_btn';
export const WALLET_SHOW_REPORT_BANNER = 'wallet_report_banner';
export const WALLET_DISBURSEMENT_ON_DEMAND = 'WALLET_DISBURSEMENT_ON_DEMAND';
export const SHOW_EDIT_BANK_INFO = 'WALLET_SHOW_EDIT_BANK_INFO';
export const showSalesByShipment = 'wallet_showSalesByShipment';
