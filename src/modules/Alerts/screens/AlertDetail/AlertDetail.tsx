import {AlertIds} from '@/modules/Alerts/types';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {AlertInventoryDetail} from './AlertInventoryDetail';
import {AlertSummaryDetail} from './AlertSummaryDetail';
import {DefaultAlertDetail} from './DefaultAlertDetail';

const alertDetailLayoutMap: Partial<Record<AlertIds, typeof AlertSummaryDetail>> = {
  [AlertIds.DAILY_TRX_SUMMARY]: AlertSummaryDetail,
  [AlertIds.WEEKLY_TRX_SUMMARY]: AlertSummaryDetail,
  [AlertIds.MONTHLY_TRX_SUMMARY]: AlertSummaryDetail,
  [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: AlertInventoryDetail,
};

export function AlertDetail({route}: ScreenProps<'AlertDetail'>) {
  const Detail = alertDetailLayoutMap[route.params.alert.alertTypeId] ?? DefaultAlertDetail;
  return <Detail {...route.params} />;
}
