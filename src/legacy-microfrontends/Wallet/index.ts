import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {MODULES, ROUTES} from '@/modules/core/navigation/moduleRoutes';

export {WALLET_LINKING_ROUTES} from './walletLinkingRoutes';

/** The whole wallet, one screen to the app around it. */
export const WalletApp = {
  module: MODULES.MAIN,
  name: ROUTES.WALLET.ROOT,
  component: lazyScreen(() => import('./App'), 'App'),
};
