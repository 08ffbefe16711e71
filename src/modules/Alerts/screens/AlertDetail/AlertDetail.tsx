/*
 * Chooses the layout for an alert by its kind and hands the route's params on unchanged, so the
 * layouts all take the same alert and details.
 */
import {AlertIds} from '@/modules/Alerts/types';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {AlertInventoryDetail} from './AlertInventoryDetail';
import {AlertSummaryDetail} from './AlertSummaryDetail';
import {DefaultAlertDetail} from './DefaultAlertDetail';

/**
 * The Record type makes a kind added to AlertIds a compile error until it has a layout here.
 */
const layouts: Record<AlertIds, typeof AlertSummaryDetail> = {
  [AlertIds.DAILY_TRX_SUMMARY]: AlertSummaryDetail,
  [AlertIds.WEEKLY_TRX_SUMMARY]: AlertSummaryDetail,
  [AlertIds.MONTHLY_TRX_SUMMARY]: AlertSummaryDetail,
  [AlertIds.TRX_CXP_CXC]: DefaultAlertDetail,
  [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: AlertInventoryDetail,
  [AlertIds.DEFAULT]: DefaultAlertDetail,
};

export function AlertDetail({route}: ScreenProps<'AlertDetail'>) {
  // alertsService.get turns kinds it does not know into DEFAULT, so alerts that came through it
  // find a layout.
  const Detail = layouts[route.params.alert.alertTypeId];
  return <Detail {...route.params} />;
}
