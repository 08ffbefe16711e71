import {HelpApp} from '@/legacy-microfrontends/Help';
import {WalletApp} from '@/legacy-microfrontends/Wallet';

/** The help center and the wallet bring navigators of their own. */
export const embeddedRoutes = [HelpApp, WalletApp];
