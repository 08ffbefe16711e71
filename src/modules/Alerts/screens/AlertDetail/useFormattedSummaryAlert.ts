import type {InboxAlertDetails} from '@/modules/Alerts/utils/alertDetails';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

export interface SummaryRow {
  label: string;
  amount: string;
}

export interface SummarySection extends SummaryRow {
  key: 'sells' | 'spends' | 'debts';
  title: string;
  subtitle?: string;
}

/** The figures of a day, week or month as the sheet lists them; the picture to share leaves out what is nothing. */
export function useFormattedSummaryAlert(details: InboxAlertDetails, {isReceipt = false} = {}) {
  const {formatCurrency} = useFormatCurrency();
  const texts = useLanguageContext().inBox.alerts.summaryDetails;
  const {sells, spends, cash_closing: balance, debts_receivable: debts} = details;

  const describe = ({quantity, value}: typeof sells, label: string): SummaryRow => ({
    label: `${quantity} ${label}`,
    amount: formatCurrency(value),
  });
  const isShown = ({quantity, value}: typeof sells) => !isReceipt || (quantity !== 0 && value !== 0);

  const summary: SummarySection[] = [];
  if (isShown(sells)) {
    const subtitle = isReceipt ? undefined : texts.sellsSubtitle;
    summary.push({key: 'sells', title: texts.sellsTitle, subtitle, ...describe(sells, texts.sellsLabel)});
  }
  if (isShown(spends)) {
    const subtitle = isReceipt ? undefined : texts.spendsSubtitle;
    summary.push({key: 'spends', title: texts.spendsTitle, subtitle, ...describe(spends, texts.spendsLabel)});
  }

  const debtsLabel = isReceipt ? texts.accumulativeSalesWithDebts : texts.accumulativeDebtsLabel;
  return {
    summary,
    total: isReceipt && balance === 0 ? undefined : {label: texts.balance, amount: formatCurrency(balance)},
    debts: [{key: 'debts', title: texts.accumulativeDebtsTitle, ...describe(debts, debtsLabel)}] as SummarySection[],
  };
}
