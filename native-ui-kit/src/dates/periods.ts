import type {Interval} from 'date-fns';
import {eachDayOfInterval} from 'date-fns/eachDayOfInterval';
import {eachMonthOfInterval} from 'date-fns/eachMonthOfInterval';
import {eachWeekOfInterval} from 'date-fns/eachWeekOfInterval';
import {eachYearOfInterval} from 'date-fns/eachYearOfInterval';
import {endOfDay} from 'date-fns/endOfDay';
import {endOfMonth} from 'date-fns/endOfMonth';
import {endOfWeek} from 'date-fns/endOfWeek';
import {endOfYear} from 'date-fns/endOfYear';
import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {subMonths} from 'date-fns/subMonths';
import {subYears} from 'date-fns/subYears';
import {es} from 'date-fns/locale/es';
import {ptBR} from 'date-fns/locale/pt-BR';

export type PeriodKind = 'day' | 'week' | 'month' | 'year' | 'personalized';

export interface DateIntervalItem {
  dateManagement: {interval: {start: Date; end: Date}};
  label: string;
}

const MONDAY = {weekStartsOn: 1} as const;

const capitalizeWord = (word: string) => word[0].toUpperCase() + word.slice(1);

/** The periods of a kind up to the current one, oldest first. */
export function resolveIntervals({interval, localized}: {interval: PeriodKind; localized?: {name?: string}}) {
  const now = endOfDay(new Date());
  const locale = localized?.name === 'pt-br' ? ptBR : es;
  const write = (date: Date, pattern: string) => format(date, pattern, {locale});
  const since = (start: Date): Interval<Date, Date> => ({start, end: now});

  const list = (starts: Date[], findEnd: (start: Date) => Date, label: (start: Date, end: Date) => string) =>
    starts.map((start): DateIntervalItem => {
      const end = findEnd(start);
      return {dateManagement: {interval: {start, end}}, label: label(start, end)};
    });

  switch (interval) {
    case 'day':
      return list(eachDayOfInterval(since(subDays(now, 7))), endOfDay, (start) => write(start, 'dd MMM'));
    case 'week':
      return list(
        eachWeekOfInterval(since(subMonths(now, 3)), MONDAY),
        (start) => endOfWeek(start, MONDAY),
        (start, end) => `${write(start, 'dd MMM')} - ${write(end, 'dd MMM')}`,
      );
    case 'month':
      return list(eachMonthOfInterval(since(subYears(now, 1))), endOfMonth, (start) =>
        capitalizeWord(write(start, 'MMMM')),
      );
    case 'year':
      return list(eachYearOfInterval(since(subYears(now, 6))), endOfYear, (start) => write(start, 'yyyy'));
    default:
      return [];
  }
}
