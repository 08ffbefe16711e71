import type {ParseKeys} from 'i18next';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';

type MenuParams = {
  storeId: string;
  /** The store's part of the address, once it has one. */
  storeUrlName?: string;
  storeUrl: string;
};

export type DigitalMenuParamList = {
  /** `headerTranslation` is the text key of the title: the same page is called menu or catalogue. */
  MenuConfig: {headerTranslation?: ParseKeys} | undefined;
  MenuLink: MenuParams;
  MenuQR: MenuParams;
  MenuSchedules: undefined;
};

export const digitalMenuRoutes: FeatureRoutes<DigitalMenuParamList> = {
  MenuConfig: {
    component: lazyScreen(() => import('./screens/MenuConfig/MenuConfig'), 'MenuConfig'),
    options: ({route}) => titled(route.params?.headerTranslation ?? 'digitalMenu.digitalMenu'),
  },
  MenuLink: {
    component: lazyScreen(() => import('./screens/MenuLink/MenuLink'), 'MenuLink'),
    options: titled('digitalMenu.sections.menuUrl'),
  },
  MenuQR: {
    component: lazyScreen(() => import('./screens/MenuQR/MenuQR'), 'MenuQR'),
    options: titled('digitalMenu.sections.shareQR'),
  },
  MenuSchedules: {
    component: lazyScreen(() => import('./screens/MenuSchedules/MenuSchedules'), 'MenuSchedules'),
    options: titled('digitalMenu.sections.schedules'),
  },
};
