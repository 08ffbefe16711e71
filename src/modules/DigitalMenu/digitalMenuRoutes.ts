import type {ParseKeys} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';

type MenuParams = {storeUrl: string; storeUrlName?: string; storeId?: string};

export type DigitalMenuParamList = {
  /** `headerTranslation` is the text key of the title: the same page is called menu or catalogue. */
  MenuConfig: {headerTranslation?: ParseKeys} | undefined;
  MenuLink: MenuParams;
  MenuQR: MenuParams;
  MenuSchedules: undefined;
};

export const digitalMenuRoutes: FeatureRoutes<DigitalMenuParamList> = {
  MenuConfig: {
    component: placeholderScreen('MenuConfig'),
    options: ({route}) => titled(route.params?.headerTranslation ?? 'digitalMenu.digitalMenu'),
  },
  MenuLink: {component: placeholderScreen('MenuLink'), options: titled('digitalMenu.sections.menuUrl')},
  MenuQR: {component: placeholderScreen('MenuQR'), options: titled('digitalMenu.sections.shareQR')},
  MenuSchedules: {component: placeholderScreen('MenuSchedules'), options: titled('digitalMenu.sections.schedules')},
};
