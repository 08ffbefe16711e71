import {differenceInDaysInclusive} from '@/modules/core/format/differenceInDaysInclusive';
import {DateRangeType} from '@/modules/Movements/types';
import type {ReportRange} from './useBalanceReportPayload';

const ALLOWED_DAYS_TO_DOWNLOAD_BALANCE_REPORT = 31;

/** The report of a long range takes a while to write, so nobody is kept waiting for it. */
export function isSentByEmail({rangeType, rangeDate}: ReportRange) {
  if (rangeType === DateRangeType.lastYear) return true;
  if (rangeType !== DateRangeType.custom || !rangeDate) return false;
  const days = differenceInDaysInclusive(new Date(rangeDate.startDate), new Date(rangeDate.endDate));
  return days > ALLOWED_DAYS_TO_DOWNLOAD_BALANCE_REPORT;
}
