import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {DateRangeType} from '@/modules/Movements/types';
import type {ReportNoticeText} from './ReportNotice';
import type {ReportRange} from './useBalanceReportPayload';

/** Names the days whose balance can be downloaded. */
export function useReportAlertText({rangeType, rangeDate}: ReportRange): ReportNoticeText {
  const {formatDate} = useFormatDate();
  if (!rangeDate || rangeType === DateRangeType.custom) return {i18nKey: 'infoAlert'};

  const {startDate, endDate} = rangeDate;
  if (rangeType === DateRangeType.lastMonth) {
    const date = formatDate({date: startDate, formatStr: 'LLLL'});
    return {i18nKey: 'downloadBalanceReport.alertTextMonth', values: {date}};
  }
  const lastDay = formatDate({date: endDate, formatStr: 'dd MMM yyyy'});
  const date =
    rangeType === DateRangeType.daily ? lastDay : `${formatDate({date: startDate, formatStr: 'dd MMM'})} - ${lastDay}`;
  return {i18nKey: 'downloadBalanceReport.alertText', values: {date}};
}
