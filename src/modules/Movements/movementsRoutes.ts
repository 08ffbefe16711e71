import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type MovementsParamList = {
  movementsDetails: undefined;
  filtersV2: undefined;
  reportsDrawer: undefined;
};

/** The Balance tab. */
export const MovementsLoad = placeholderScreen('Balance');

export const DateRangePickerModal = placeholderScreen('DateRangePickerModal');

export const movementsRoutes: RouteRecord<keyof MovementsParamList>[] = [
  {
    name: 'movementsDetails',
    component: placeholderScreen('movementsDetails'),
    options: {globalHeaderProps: {isSimpleHeader: true, title: 'movements.detailMovements.detail'}},
  },
  {
    name: 'filtersV2',
    component: placeholderScreen('filtersV2'),
    options: () => ({
      headerShown: true,
      title: t('movements.filters.screenTitle'),
      globalHeaderProps: {isSimpleHeader: true, title: 'movements.filters.screenTitle'},
    }),
  },
];

export const movementsModalsRoutes: RouteRecord<keyof MovementsParamList>[] = [
  {name: 'reportsDrawer', component: placeholderScreen('reportsDrawer')},
];
