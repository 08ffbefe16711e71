import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import type {DateRangeType, SelectedDateRange} from './types';

/** The Balance tab. */
export const MovementsLoad = lazyScreen(() => import('./screens/Balance/MovementsLoad'), 'MovementsLoad');

export type MovementsParamList = {
  movementsDetails: {
    dateRangeData: {startDate?: Date; endDate?: Date; startDateTp?: number; endDateTp?: number};
    dateType: DateRangeType;
    isSeller?: boolean;
    currency?: string;
  };
  filtersV2: undefined;
  DateRangePickerModal: {excludeOptions?: DateRangeType[]} | undefined;
  /** `hasPOSTrx` tells whether the range holds sales of the card terminal. */
  reportsDrawer: {hasPOSTrx?: boolean; rangeDate?: SelectedDateRange; rangeType?: DateRangeType};
};

export const movementsRoutes: FeatureRoutes<MovementsParamList> = {
  movementsDetails: {
    component: lazyScreen(() => import('./screens/MovementsDetails/MovementsDetailsLoad'), 'MovementsDetailsLoad'),
    options: titled('movements.detailMovements.detail'),
  },
  filtersV2: {
    component: lazyScreen(() => import('./screens/Filters/FiltersPage'), 'FiltersPage'),
    options: titled('movements.filters.screenTitle'),
  },
  DateRangePickerModal: lazySheet(
    () => import('./screens/DateRangePickerModal/DateRangePickerModal'),
    'DateRangePickerModal',
  ),
  reportsDrawer: lazySheet(() => import('./screens/DownloadReports/DownloadReports'), 'DownloadReports'),
};
