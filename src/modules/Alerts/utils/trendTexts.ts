import type {TextTree} from '@/data/tree/esCO';
import type {AlertIconName} from '@/modules/Alerts/components/AlertIcon';
import type {InfoBannerType} from '@/modules/Alerts/components/InfoBanner';
import {AlertIds, type InboxAlert} from '@/modules/Alerts/types';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import type {MoneyCountry} from '@/modules/core/format/getCurrencySymbol';
import type {InboxAlertDetails, Insight, SummaryAlertTrends} from './alertDetails';

type Texts = TextTree['inBox']['alerts']['summaryDetails'];

const bannerTypes: Record<SummaryAlertTrends, InfoBannerType> = {
  NEUTRAL: 'info',
  NEGATIVE: 'error',
  POSITIVE: 'success',
};

export const getBannerType = ({trend}: Insight) => bannerTypes[trend];

/** The arrow points where the figures go, and rising expenses are bad news. */
export function getTrendIcon({trend}: Insight, {isExpense}: {isExpense: boolean}): AlertIconName {
  if (trend === 'NEUTRAL') return 'JuridicalBalance';
  return (trend === 'POSITIVE') === isExpense ? 'TrendDown' : 'TrendUp';
}

/** With what the figures are compared. */
export function getTimeText({alertTypeId}: InboxAlert, texts: Texts) {
  const periods: Record<AlertIds, string> = {
    [AlertIds.DAILY_TRX_SUMMARY]: texts.comparedYesterday,
    [AlertIds.WEEKLY_TRX_SUMMARY]: texts.comparedLastWeek,
    [AlertIds.MONTHLY_TRX_SUMMARY]: texts.comparedLastMonth,
    [AlertIds.TRX_CXP_CXC]: '',
    [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: '',
    [AlertIds.DEFAULT]: '',
  };
  return periods[alertTypeId];
}

export function getSellsDynamicText({trend, value}: Insight, country: MoneyCountry, texts: Texts) {
  if (trend === 'NEUTRAL') return texts.sellsMaintained;
  return `${trend === 'POSITIVE' ? texts.sellsUp : texts.sellsDown} ${formatCurrency({country, value})}`;
}

/** Invites those to extra income who don't have it yet. */
export function getExtraIncomeText({extraIncome, incomeInsight}: InboxAlertDetails, texts: Texts) {
  if (extraIncome) return '';
  return `\n${incomeInsight?.trend === 'POSITIVE' ? texts.motivation : ''}${texts.extraIncome}`;
}

/** A positive trend is one of falling expenses. */
export function getExpenseTitle({trend, value}: Insight, country: MoneyCountry, texts: Texts) {
  if (trend === 'NEUTRAL') return texts.expensesMaintained;
  return `${trend === 'POSITIVE' ? texts.expensesDown : texts.expensesUp} ${formatCurrency({country, value})}`;
}

/** Invites to buy supplies where that is offered. */
export function getExpenseSubtitle({b2bService, spendInsight}: InboxAlertDetails, texts: Texts) {
  if (!b2bService) return '';
  const motivations = {
    NEUTRAL: texts.expenseNeutralMotivation,
    NEGATIVE: texts.expenseNegativeMotivation,
    POSITIVE: texts.expensePositiveMotivation,
  };
  return ` ${motivations[spendInsight?.trend ?? 'NEUTRAL']} ${texts.b2bCtatext}`;
}
