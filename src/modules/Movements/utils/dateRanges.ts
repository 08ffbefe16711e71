import {parseISO} from 'date-fns/parseISO';
import {subDays} from 'date-fns/subDays';
import {listPeriods} from 'native-ui-kit/dates/periods';
import {formatDate} from '@/modules/core/format/formatDate';
import type {DateRangeInterval, DateRangeType} from '@/modules/Movements/types';

/** How far the periods go back for a store that doesn't say since when it exists. */
const DAYS_BACK: Record<DateRangeType, number> = {day: 30, week: 210, month: 360, year: 730, personalized: 0};

interface IntervalsOptions {
  kind: DateRangeType;
  /** Any instant of the current day. */
  today: Date;
  /** When the store was created. */
  createdAt?: string;
  locale?: string;
}

/** The periods to choose from, the current one first; none for a range of one's own. */
export function generateIntervals({kind, today, createdAt = '', locale}: IntervalsOptions): DateRangeInterval[] {
  const creation = Date.parse(createdAt);
  const start = Number.isNaN(creation)
    ? subDays(today, DAYS_BACK[kind])
    : // By this device's clock the store may come from the future.
      new Date(Math.min(creation, today.getTime()));

  return listPeriods(kind, {start, end: today}, (date, formatStr) => formatDate({date, formatStr, locale}))
    .map(({start: first, end: last, label}) => ({
      id: first.getTime(),
      label,
      startDate: first.toISOString(),
      endDate: last.toISOString(),
    }))
    .reverse();
}

/** The position of the period that holds a day such as "2024-05-13", or -1. */
export function findPosition(intervals: DateRangeInterval[], day: string) {
  const instant = parseISO(day).getTime();
  return intervals.findIndex(({id, endDate}) => id <= instant && instant <= Date.parse(endDate));
}
