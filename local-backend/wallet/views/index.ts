import type {ViewName, ViewNode} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {walletHome} from './home';
import type {ViewContext} from './ViewContext';

export const views: Partial<Record<ViewName, (context: ViewContext) => ViewNode | Promise<ViewNode>>> = {
  walletHome,
};
