import {lazyScreen} from '@/modules/core/navigation/lazyScreen';

/** What the main stack needs to mount the wallet. */
export const WalletApp = {
  module: 'MAIN',
  name: 'Wallet',
  component: lazyScreen(() => import('./MainNavigator'), 'MainNavigator'),
} as const;

export const WALLET_LINKING_ROUTES = {
  Wallet: {
    path: 'Wallet',
    screens: {
      'wallet-home': 'wallet-home',
      'bank-information': 'bank-information',
      'edit-bank-information': 'edit-bank-information',
      'consignment-history': 'consignment-history',
      'disbursement-detail': 'disbursement-detail/:disbursementId',
      'transaction-detail': 'transaction-detail/:transactionId',
      'information-mpos': 'information-mpos',
    },
  },
};
