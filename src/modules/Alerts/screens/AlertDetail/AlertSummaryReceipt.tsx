/*
 * Fills the receipt paper with the figures of a summary alert, under a heading that suits its
 * period. It takes the figures from the same hook as the sheet, so a change there shows in both
 * places. The ref and the display flag pass straight through to AlertReceipt.Layout, which does
 * the placing and hiding.
 */
import {FontTypes} from 'native-ui-kit';
import type {RefObject} from 'react';
import {StyleSheet, Text, type View} from 'react-native';
import {useFormatAlertDate} from '@/modules/Alerts/hooks/useFormatAlertDate';
import {AlertIds} from '@/modules/Alerts/types';
import {Divider} from '@/modules/core/design/Divider';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {AlertReceipt} from './AlertReceipt';
import {SummaryDetails} from './SummaryDetails';
import {useFormattedSummaryAlert} from './useFormattedSummaryAlert';

type AlertSummaryReceiptProps = Screens['AlertDetail'] & {
  showReceiptView: boolean;
  viewSnapshotRef: RefObject<View | null>;
};

/** The summary as a picture to share. */
export function AlertSummaryReceipt({alert, details, ...layoutProps}: AlertSummaryReceiptProps) {
  const {inBox, getImagesIcons} = useLanguageContext();
  const {store} = useSession();
  // The receipt flag is the one thing that differs from the call in AlertSummaryDetail, and it
  // lets the table factories format for the picture.
  const {summary, total, debts} = useFormattedSummaryAlert({alert, details}, {isReceipt: true});
  const {title, dateRange} = useHeading(alert);

  return (
    <AlertReceipt.Layout {...layoutProps} testID="alert-summary-receipt">
      <AlertReceipt.Header
        title={title}
        subtitle={
          <>
            {inBox.trxWeeklyReceiptSubTitle} <Text style={styles.bold}>{store.name}</Text>
          </>
        }
        dateRange={dateRange}
      />
      <Divider height={1} />
      <SummaryDetails sections={summary} totalRow={total} style={styles.plain} />
      <Divider height={1} />
      <SummaryDetails sections={debts} style={styles.plain} />
      <Divider height={1} />
      <AlertReceipt.Footer title={inBox.receiptTextCreatedBy} imageSource={getImagesIcons('tallimoFull')} />
    </AlertReceipt.Layout>
  );
}

/**
 * Calls hooks itself, so it has to run on every render of the receipt and not behind a condition.
 */
function useHeading({alertTypeId, createdAt}: Screens['AlertDetail']['alert']) {
  const {inBox} = useLanguageContext();
  const formatDate = useFormatAlertDate();

  switch (alertTypeId) {
    case AlertIds.DAILY_TRX_SUMMARY:
      // One day needs no range, so the pattern asks for the name of the weekday.
      return {title: inBox.trxDailyReceiptTitle, dateRange: formatDate(createdAt, 'EEEE')};
    case AlertIds.WEEKLY_TRX_SUMMARY: {
      // A summary is written when its week is over.
      const days = [6, 0].map((daysEarlier) => formatDate(createdAt, 'dd MMM yyyy', daysEarlier));
      // Six days earlier up to the day of writing makes seven days: a summary written on the 14th
      // reads from the 8th to the 14th. Dates that come out empty are dropped first, so no hyphen
      // is left hanging.
      return {title: inBox.trxWeeklyReceiptTitle, dateRange: days.filter(Boolean).join(' - ')};
    }
    // Takes the monthly summary and whatever other kind might get here, and names the month alone.
    default:
      return {title: inBox.trxMonthlyReceiptTitle, dateRange: formatDate(createdAt, 'LLLL')};
  }
}

/**
 * The paper has its own padding, so plain takes away that of the cards. It works because
 * SummaryDetails applies a caller's style after its own.
 */
const styles = StyleSheet.create({bold: {fontFamily: FontTypes.Bold}, plain: {padding: 0}});
