import {format} from 'date-fns/format';
import {startOfDay} from 'date-fns/startOfDay';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {DateRangeType} from '@/modules/Movements/types';

export type DetailParams = Screens['movementsDetails'];

const toDateOrNow = (date?: Date) => new Date(Number(date) || Date.now());

const badgePatterns: Partial<Record<DateRangeType, string>> = {
  [DateRangeType.daily]: 'cccc dd MMM yyyy',
  [DateRangeType.lastMonth]: 'MMMM yyyy',
  [DateRangeType.lastYear]: 'yyyy',
};

/** Names the range, such as "lunes 13 may 2024" or "13 may - 19 may". */
export function getDateBadge(
  {dateRangeData, dateType}: DetailParams,
  formatDate: (date: Date, pattern: string) => string,
) {
  const start = toDateOrNow(dateRangeData.startDate);
  const pattern = badgePatterns[dateType];
  if (pattern) return formatDate(start, pattern);
  return `${formatDate(start, 'dd MMM')} - ${formatDate(toDateOrNow(dateRangeData.endDate), 'dd MMM')}`;
}

/** Asks for the earnings of the range; a missing end of it counts as now. */
export function createProfitsBalanceRequest(storeId: string, {dateRangeData, dateType}: DetailParams) {
  const now = Math.floor(Date.now() / 1000) * 1000;

  return {
    dateInit: dateRangeData.startDateTp || now,
    dateEnd: dateRangeData.endDateTp || now,
    storeId,
    dateType: dateType === DateRangeType.lastWeek ? 'isoWeek' : dateType,
    // The offset as "0500": the back end expects it without its sign.
    timezone: format(startOfDay(toDateOrNow(dateRangeData.startDate)), 'xx').slice(1),
  };
}

export type ProfitsBalanceRequest = ReturnType<typeof createProfitsBalanceRequest>;
