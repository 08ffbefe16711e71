import type {WalletParamList} from './routes';

const byLink = (name: keyof WalletParamList, params = '') => ({name, path: name + params});

/** The screens that a link can open, each below "Wallet". */
export const DEEPLINK_ROUTES = {
  WALLET_HOME: byLink('wallet-home'),
  WALLET_BANK_INFORMATION: byLink('bank-information'),
  CONSIGMENT_HISTORY: byLink('consignment-history'),
  DISBURSEMENT_DETAIL: byLink('disbursement-detail', '/:disbursementId'),
  TRANSACTION_DETAIL: byLink('transaction-detail', '/:transactionId'),
  INFORMATION_MPOS: byLink('information-mpos'),
  EDIT_BANK_INFORMATION: byLink('edit-bank-information'),
};

export const WALLET_LINKING_ROUTES = {
  Wallet: {
    path: 'Wallet',
    screens: Object.fromEntries(Object.values(DEEPLINK_ROUTES).map(({name, path}) => [name, path])),
  },
};
