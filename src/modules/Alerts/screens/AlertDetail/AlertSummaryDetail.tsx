/*
 * Shows the figures of a summary alert in cards and lets the user share them as a picture. The
 * figures come ready for display from useFormattedSummaryAlert, and the trend banners join the
 * first card when the details hold an insight. Sharing runs through useShareReceipt, whose ref and
 * flag go to the AlertSummaryReceipt mounted in the same sheet, while its busy state goes to the
 * button.
 */
import {useTheme} from 'native-ui-kit';
import {View} from 'react-native';
import {AlertIds} from '@/modules/Alerts/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {AlertButton} from './AlertButton';
import {AlertSheet} from './AlertSheet';
import {AlertSummaryReceipt} from './AlertSummaryReceipt';
import {AlertSummaryTrendBanner, ExpenseTrendBanner} from './trendBanners';
import {SummaryDetails} from './SummaryDetails';
import {useFormattedSummaryAlert} from './useFormattedSummaryAlert';
import {useShareReceipt} from './useShareReceipt';

/** The period of a summary as product analytics knows it. */
const sharedKinds: Record<AlertIds, string | undefined> = {
  [AlertIds.DAILY_TRX_SUMMARY]: 'Diario',
  [AlertIds.WEEKLY_TRX_SUMMARY]: 'Semanal',
  [AlertIds.MONTHLY_TRX_SUMMARY]: 'Mensual',
  [AlertIds.TRX_CXP_CXC]: undefined,
  [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: undefined,
  [AlertIds.DEFAULT]: undefined,
};

/** What a day, week or month brought, with a picture of it to share. */
export function AlertSummaryDetail({alert, details}: Screens['AlertDetail']) {
  const {inBox} = useLanguageContext();
  const {store} = useSession();
  const {spacing} = useTheme().theme;
  const {summary, total, debts} = useFormattedSummaryAlert({alert, details});
  // A banner needs both its flag and its insight: a flag without an insight shows nothing, and
  // neither does an insight whose flag is off.
  const {isIncomeInsight, incomeInsight, isSpendInsight, spendInsight} = details;
  // Daily summaries show no trend banner, even when the details carry an insight, as the banners
  // compare weeks or months.
  const isDaily = alert.alertTypeId === AlertIds.DAILY_TRX_SUMMARY;

  // The hook switches showReceiptView on, waits, captures what viewSnapshotRef points to and
  // switches it off again. Both must therefore reach the same receipt below.
  const {shareReceipt, isSharing, viewSnapshotRef, showReceiptView} = useShareReceipt({
    shareMessage: `${inBox.shareReceiptMessage} ${store.name ?? ''}`,
    // Runs once the share sheet reports success, so a failed capture or an unsuccessful share is
    // not counted.
    onShareSuccessCallback: () =>
      NewGlobalEvent({
        AmplitudeEvents: [{eventName: 'shared_business_overview', args: {type: sharedKinds[alert.alertTypeId]}}],
      }),
  });

  // The receipt has to stay mounted even while it is not displayed, or the ref would be empty when
  // the capture starts. Debts get a card of their own without a total row.
  return (
    <AlertSheet
      alert={alert}
      button={
        <AlertButton
          title={inBox.ctaText}
          isBusy={isSharing}
          testID="alert-summary-detail-button"
          onPress={shareReceipt}
        />
      }
    >
      <View style={{gap: spacing.s, marginTop: spacing.s}} testID="alert-summary-detail">
        <SummaryDetails sections={summary} totalRow={total}>
          {!isDaily && isIncomeInsight && incomeInsight && (
            <AlertSummaryTrendBanner alert={alert} details={details} insight={incomeInsight} />
          )}
          {!isDaily && isSpendInsight && spendInsight && (
            <ExpenseTrendBanner alert={alert} details={details} insight={spendInsight} />
          )}
        </SummaryDetails>
        <SummaryDetails sections={debts} />
        <AlertSummaryReceipt
          alert={alert}
          details={details}
          showReceiptView={showReceiptView}
          viewSnapshotRef={viewSnapshotRef}
        />
      </View>
    </AlertSheet>
  );
}
