import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';

export type WebViewParamList = {
  DetailBanner:
    {id?: string; imageUrl?: string; title?: string; description?: string; externalLink?: string} | undefined;
  VirtualAssistant: {suggestedItem?: {url?: string}} | undefined;
};

export const webViewRoutes: FeatureRoutes<WebViewParamList> = {
  DetailBanner: {component: lazyScreen(() => import('./DetailBanner'), 'DetailBanner'), options: titled('')},
  VirtualAssistant: {
    component: lazyScreen(() => import('./VirtualAssistant'), 'VirtualAssistant'),
    options: titled('virtualAssistant.title'),
  },
};
