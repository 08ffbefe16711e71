import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {AlertPictogram} from '@/modules/Alerts/components/AlertIcon';
import {useFormatAlertDate} from '@/modules/Alerts/hooks/useFormatAlertDate';
import {AlertIds} from '@/modules/Alerts/types';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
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

export function AlertDetail({route, navigation}: ScreenProps<'AlertDetail'>) {
  const {alert, details} = route.params;
  const {style} = useThemedStyleAdapter(createStyles);
  const date = useFormatAlertDate()(alert.createdAt);
  const Body = alertDetailLayoutMap[alert.alertTypeId] ?? DefaultAlertDetail;

  return (
    <ModalBottomSheet
      customHeader={<AlertPictogram alertTypeId={alert.alertTypeId} testID="alert-detail-layout-icon" />}
      containerStyle={style.sheet}
      modalScrollContentStyle={style.content}
      onClose={navigation.goBack}
    >
      {alert.alertTitle ? (
        <Typography role="heading" variant="xl" fontWeight="800">
          {alert.alertTitle}
        </Typography>
      ) : null}
      {date ? (
        <Typography variant="s" color={style.date.color}>
          {date}
        </Typography>
      ) : null}
      <Body alert={alert} details={details} />
    </ModalBottomSheet>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    sheet: {backgroundColor: colors.neutrals.gray_100, boxShadow: `0 40px 0 ${colors.neutrals.gray_100}`},
    content: {gap: spacing.xxxs},
    date: {color: colors.neutrals.gray_700},
  });
