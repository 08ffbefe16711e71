import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {DateRangeType} from '@/modules/Movements/types';
import type {ReportNoticeText} from './ReportNotice';
import type {ReportRange} from './useBalanceReportPayload';

/** Names the days whose balance goes by e-mail. */
export function useSendReportByEmailAlertText({rangeType, rangeDate}: ReportRange): ReportNoticeText {
  const {formatDate} = useFormatDate();
  if (!rangeDate) return {i18nKey: 'downloadInfo'};

  const {startDate, endDate} = rangeDate;
  if (rangeType === DateRangeType.lastYear) {
    return {i18nKey: 'emailTopAlertYear', values: {year: formatDate({date: startDate, formatStr: 'yyyy'})}};
  }
  const dateRange = [startDate, endDate].map((date) => formatDate({date, formatStr: 'dd MMM yyyy'})).join(' - ');
  return {i18nKey: 'emailTopAlertCustom', values: {dateRange}};
}
