import {t} from 'i18next';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {DateRangeType, SelectedDateRange} from './types';

export type MovementsParamList = {
  movementsDetails: {
    dateRangeData: {startDate?: Date; endDate?: Date; startDateTp?: number; endDateTp?: number};
    dateType: DateRangeType;
    isSeller?: boolean;
    currency?: string;
  };
  filtersV2: undefined;
};

export type MovementsModalsParamList = {
  /** `hasPOSTrx` tells whether the range holds sales of the card terminal. */
  reportsDrawer: {hasPOSTrx?: boolean; rangeDate?: SelectedDateRange; rangeType?: DateRangeType};
  DateRangePickerModal: {excludeOptions?: DateRangeType[]} | undefined;
};

/** The Balance tab. */
export const MovementsLoad = lazyScreen(() => import('./screens/Balance/MovementsLoad'), 'MovementsLoad');

export const DateRangePickerModal = lazyScreen(
  () => import('./screens/DateRangePickerModal/DateRangePickerModal'),
  'DateRangePickerModal',
  null,
);

export const movementsRoutes: RouteRecord<keyof MovementsParamList>[] = [
  {
    name: 'movementsDetails',
    component: lazyScreen(() => import('./screens/MovementsDetails/MovementsDetailsLoad'), 'MovementsDetailsLoad'),
    options: {globalHeaderProps: {isSimpleHeader: true, title: 'movements.detailMovements.detail'}},
  },
  {
    name: 'filtersV2',
    component: lazyScreen(() => import('./screens/Filters/FiltersPage'), 'FiltersPage'),
    options: () => ({
      headerShown: true,
      title: t('movements.filters.screenTitle'),
      globalHeaderProps: {isSimpleHeader: true, title: 'movements.filters.screenTitle'},
    }),
  },
];

export const movementsModalsRoutes: RouteRecord<keyof MovementsModalsParamList>[] = [
  {name: 'reportsDrawer', component: placeholderScreen('reportsDrawer')},
];
