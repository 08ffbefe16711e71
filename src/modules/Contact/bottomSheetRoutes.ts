import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type BottomSheetParamList = {
  reportsBottomSheet: undefined;
  reportsDownloadBottomSheet: undefined;
};

export const bottomSheetRoutes: RouteRecord<keyof BottomSheetParamList>[] = [
  {name: 'reportsBottomSheet', component: placeholderScreen('reportsBottomSheet')},
  {name: 'reportsDownloadBottomSheet', component: placeholderScreen('reportsDownloadBottomSheet')},
];
