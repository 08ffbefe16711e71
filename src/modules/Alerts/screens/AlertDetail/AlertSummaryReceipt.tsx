import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {FontTypes, Typography} from 'native-ui-kit/typography';
import type {RefObject} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';
import {useFormatAlertDate} from '@/modules/Alerts/hooks/useFormatAlertDate';
import {AlertIds} from '@/modules/Alerts/types';
import {Divider} from '@/modules/core/design/Divider';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {SummaryDetails} from './SummaryDetails';
import {useFormattedSummaryAlert} from './useFormattedSummaryAlert';

type AlertSummaryReceiptProps = Screens['AlertDetail'] & {
  isVisible: boolean;
  viewSnapshotRef: RefObject<View | null>;
};

/** The summary as a picture to share. It is laid out beside the screen, and only while it is captured. */
export function AlertSummaryReceipt({alert, details, isVisible, viewSnapshotRef}: AlertSummaryReceiptProps) {
  const {inBox, getImagesIcons} = useLanguageContext();
  const {store} = useSession();
  const {style} = useThemedStyleAdapter(createStyles, {isVisible});
  const {summary, total, debts} = useFormattedSummaryAlert(details, {isReceipt: true});
  const {title, period} = useHeading(alert);

  return (
    <View style={style.place} aria-hidden importantForAccessibility="no-hide-descendants">
      <View ref={viewSnapshotRef} collapsable={false} style={style.paper} testID="alert-summary-receipt">
        <View style={style.header}>
          <Typography variant="xxl" fontWeight="800">
            {title}
          </Typography>
          <Typography textStyle={style.centred}>
            {inBox.trxWeeklyReceiptSubTitle} <Text style={style.bold}>{store.name}</Text>
          </Typography>
          {period ? <Typography>{period}</Typography> : null}
        </View>
        <Divider />
        <SummaryDetails isReceipt sections={summary} totalRow={total} />
        <Divider />
        <SummaryDetails isReceipt sections={debts} />
        <Divider />
        <View style={style.footer}>
          <Typography>{inBox.receiptTextCreatedBy}</Typography>
          <Image source={getImagesIcons('tallimoFull')} resizeMode="contain" style={style.logo} />
        </View>
      </View>
    </View>
  );
}

function useHeading({alertTypeId, createdAt}: Screens['AlertDetail']['alert']) {
  const {inBox} = useLanguageContext();
  const formatDate = useFormatAlertDate();

  switch (alertTypeId) {
    case AlertIds.DAILY_TRX_SUMMARY:
      return {title: inBox.trxDailyReceiptTitle, period: formatDate(createdAt, 'EEEE')};
    case AlertIds.WEEKLY_TRX_SUMMARY: {
      const days = [6, 0].map((daysEarlier) => formatDate(createdAt, 'dd MMM yyyy', daysEarlier));
      return {title: inBox.trxWeeklyReceiptTitle, period: days.filter(Boolean).join(' - ')};
    }
    default:
      return {title: inBox.trxMonthlyReceiptTitle, period: formatDate(createdAt, 'LLLL')};
  }
}

const createStyles = ({colors, spacing, isVisible}: TallimoTheme & {isVisible: boolean}) =>
  StyleSheet.create({
    place: {position: 'absolute', top: 0, left: -2 * PAPER_WIDTH, display: isVisible ? 'flex' : 'none'},
    paper: {
      width: PAPER_WIDTH,
      gap: spacing.m,
      padding: spacing.l,
      borderTopWidth: 8,
      borderTopColor: colors.primary.primary_500,
      backgroundColor: colors.neutrals.white,
    },
    header: {alignItems: 'center', gap: spacing.xxxs},
    centred: {textAlign: 'center'},
    bold: {fontFamily: FontTypes.Bold},
    footer: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spacing.xs},
    logo: {width: resPx(96), height: resPx(32)},
  });

/** The same from every phone. */
const PAPER_WIDTH = 390;
