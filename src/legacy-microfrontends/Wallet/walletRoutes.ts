import type {NavigatorScreenParams} from '@react-navigation/native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';
import type {WalletParamList} from './routes';

/** The wallet has a stack of its own. */
export const walletRoutes: FeatureRoutes<{Wallet: NavigatorScreenParams<WalletParamList> | undefined}> = {
  Wallet: {component: lazyScreen(() => import('./App'), 'App'), options: {headerShown: false}},
};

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
