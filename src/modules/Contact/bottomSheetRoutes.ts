import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {DateRangeType, SelectedDateRange} from '@/modules/Movements/types';

export type BottomSheetParamList = {
  reportsBottomSheet: undefined;
  reportsDownloadBottomSheet: {rangeDate?: SelectedDateRange; rangeType?: DateRangeType};
};

export const bottomSheetRoutes: RouteRecord<keyof BottomSheetParamList>[] = [
  {name: 'reportsBottomSheet', component: placeholderScreen('reportsBottomSheet')},
  {name: 'reportsDownloadBottomSheet', component: placeholderScreen('reportsDownloadBottomSheet')},
];
