import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';

interface DetailBannerParams {
  id?: string;
  imageUrl?: string;
  title?: string;
  description?: string;
  externalLink?: string;
}

export type WebViewParamList = {
  DetailBanner: DetailBannerParams | undefined;
  VirtualAssistant: {suggestedItem?: {url?: string}} | undefined;
};

export const webViewRoutes: FeatureRoutes<WebViewParamList> = {
  DetailBanner: {component: lazyScreen(() => import('./DetailBanner'), 'DetailBanner'), options: titled('')},
  VirtualAssistant: {
    component: lazyScreen(() => import('./VirtualAssistant'), 'VirtualAssistant'),
    options: titled('virtualAssistant.title'),
  },
};
