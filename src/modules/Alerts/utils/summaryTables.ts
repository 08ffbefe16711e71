import {FontTypes, resPx} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import type {TextTree} from '@/data/tree/esCO';
import type {SummarySection, TableRow} from '@/modules/Alerts/components/Table';
import {AlertIds, type InboxAlert} from '@/modules/Alerts/types';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import type {MoneyCountry} from '@/modules/core/format/getCurrencySymbol';
import type {InboxAlertDetails} from './alertDetails';

const {grayDisable, successDark, dangerDark} = TallimoTheme.PALETTE;

interface SummaryAlert {
  alert: InboxAlert;
  details: InboxAlertDetails;
  country: MoneyCountry;
  translations: TextTree['inBox']['alerts']['summaryDetails'];
  /** For the picture to share, which is plain and leaves out what is nothing. */
  isReceipt?: boolean;
}

/** Whether the alert sums up a day, week or month. */
export const isSummaryAlert = ({alertTypeId}: InboxAlert) =>
  alertTypeId >= AlertIds.DAILY_TRX_SUMMARY && alertTypeId <= AlertIds.MONTHLY_TRX_SUMMARY;

/** Sales and expenses. */
export function summaryAlertFactory(summary: SummaryAlert): SummarySection[] {
  const {alert, details, translations, isReceipt} = summary;
  if (!isSummaryAlert(alert)) return [];

  const {sellsTitle, sellsSubtitle, spendsTitle, spendsSubtitle} = translations;
  const sections = [
    {key: 'sells', title: sellsTitle, subtitle: sellsSubtitle, label: 'sellsLabel'},
    {key: 'spends', title: spendsTitle, subtitle: spendsSubtitle, label: 'spendsLabel'},
  ] as const;

  return sections
    .filter(({key}) => !isReceipt || (details[key].quantity !== 0 && details[key].value !== 0))
    .map(({key, title, subtitle, label}) => ({
      key,
      title,
      subtitle: isReceipt ? undefined : subtitle,
      data: [describeFigures(summary, details[key], label)],
    }));
}

/** What is left of the sales. */
export function summaryAlertBalanceFactory({alert, details, country, translations, isReceipt}: SummaryAlert): TableRow {
  const balance = details.cash_closing;
  if (!isSummaryAlert(alert) || (isReceipt && balance === 0)) return {cols: []};

  const amount = {label: formatCurrency({country, value: balance}), cellStyle: styles.amount};
  if (isReceipt) return {cols: [{label: translations.balance}, amount], style: styles.total};
  return {
    cols: [
      {label: translations.balance, textStyle: styles.bold},
      {...amount, textStyle: [styles.bold, {color: balance > 0 ? successDark : dangerDark}]},
    ],
    style: styles.total,
  };
}

/** What clients owe. */
export function summaryAlertAccumulativeDebtsFactory(summary: SummaryAlert): SummarySection[] {
  const {alert, details, translations, isReceipt} = summary;
  if (!isSummaryAlert(alert)) return [];

  const label = isReceipt ? 'accumulativeSalesWithDebts' : 'accumulativeDebtsLabel';
  const data = [describeFigures(summary, details.debts_receivable, label)];
  return [{key: 'debts', title: translations.accumulativeDebtsTitle, data}];
}

function describeFigures(
  {country, translations, isReceipt}: SummaryAlert,
  {quantity, value}: InboxAlertDetails['sells'],
  label: 'sellsLabel' | 'spendsLabel' | 'accumulativeDebtsLabel' | 'accumulativeSalesWithDebts',
): TableRow {
  const amount = formatCurrency({country, value});
  return {
    cols: [
      {label: `${quantity} ${translations[quantity === 1 ? (`${label}One` as const) : label]}`},
      {label: amount, cellStyle: styles.amount, textStyle: !isReceipt && styles.bold},
    ],
  };
}

const styles = StyleSheet.create({
  // A long amount goes below its label, still at the right.
  amount: {flexGrow: 0, marginLeft: 'auto'},
  bold: {fontFamily: FontTypes.Bold},
  total: {marginTop: 0, paddingTop: resPx(12), borderTopWidth: 1, borderTopColor: grayDisable},
});
