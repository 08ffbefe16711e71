/*
 * Lists the digital menu's four screens for the navigator, with the params each accepts. They all
 * get a simple header with a title; three titles are fixed, and that of `MenuConfig` can be set by
 * whoever navigates there.
 */
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

type MenuParams = {storeUrl: string; storeUrlName?: string; storeId?: string};

export type DigitalMenuParamList = {
  /** `headerTranslation` is the text key of the title: the same page is called menu or catalogue. */
  MenuConfig: {headerTranslation?: string} | undefined;
  MenuLink: MenuParams;
  MenuQR: MenuParams;
  MenuSchedules: undefined;
};

/**
 * Typing the names by `DigitalMenuParamList` lets the compiler reject a route that has no params
 * entry.
 */
export const digitalMenuRoutes: RouteRecord<keyof DigitalMenuParamList>[] = [
  {
    name: 'MenuConfig',
    component: placeholderScreen('MenuConfig'),
    // A function, since the title depends on params that may be missing altogether; then the
    // default key is used.
    options: ({route}: {route: {params?: {headerTranslation?: string}}}) =>
      titled(route.params?.headerTranslation ?? 'digitalMenu.digitalMenu'),
  },
  {
    name: 'MenuLink',
    component: placeholderScreen('MenuLink'),
    options: titled('digitalMenu.sections.menuUrl'),
  },
  {
    name: 'MenuQR',
    component: placeholderScreen('MenuQR'),
    options: titled('digitalMenu.sections.shareQR'),
  },
  {
    name: 'MenuSchedules',
    component: placeholderScreen('MenuSchedules'),
    options: {headerShown: true, ...titled('digitalMenu.sections.schedules')},
  },
];

/**
 * Has to stay a hoisted function declaration, because the table above calls it while the module
 * loads.
 */
function titled(title: string) {
  return {globalHeaderProps: {isSimpleHeader: true, title}};
}
