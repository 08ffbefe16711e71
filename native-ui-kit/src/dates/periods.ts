import {addDays} from 'date-fns/addDays';
import {eachDayOfInterval} from 'date-fns/eachDayOfInterval';
import {eachMonthOfInterval} from 'date-fns/eachMonthOfInterval';
import {eachWeekOfInterval} from 'date-fns/eachWeekOfInterval';
import {eachYearOfInterval} from 'date-fns/eachYearOfInterval';
import {format} from 'date-fns/format';
import {lastDayOfMonth} from 'date-fns/lastDayOfMonth';
import {lastDayOfYear} from 'date-fns/lastDayOfYear';
import {subDays} from 'date-fns/subDays';
import {subMonths} from 'date-fns/subMonths';
import {subYears} from 'date-fns/subYears';
import {es} from 'date-fns/locale/es';
import {ptBR} from 'date-fns/locale/pt-BR';
import {findDayEnd, twoDigits} from './days';

/** The kinds of period that a strip of dates lists; `none` is a range of one's own. */
export const CalendarTabDateVariants = {
  today: 'day',
  lastWeek: 'week',
  lastMonth: 'month',
  lastYear: 'year',
  none: 'personalized',
} as const;

export type PeriodKind = (typeof CalendarTabDateVariants)[keyof typeof CalendarTabDateVariants];

export interface DateIntervalItem {
  dateManagement: {interval: {start: Date; end: Date}};
  label: string;
}

interface Period {
  start: Date;
  end: Date;
  label: string;
}

const MONDAY = {weekStartsOn: 1} as const;

/**
 * The periods of a kind that touch the span, oldest first.
 * `write` puts a date into words by a pattern such as "MMMM".
 */
export function listPeriods(
  kind: PeriodKind,
  span: {start: Date; end: Date},
  write: (date: Date, pattern: string) => string,
): Period[] {
  // Three years have over a thousand days, and writing each by a pattern would hold up a cheap phone.
  const months = Array.from({length: 12}, (_, month) => write(new Date(2000, month), 'MMM'));
  const writeDay = (date: Date) => `${twoDigits(date.getDate())} ${months[date.getMonth()]}`;

  const list = (starts: Date[], findLastDay: (start: Date) => Date, label: (start: Date, end: Date) => string) =>
    starts.map((start): Period => {
      const end = findDayEnd(findLastDay(start));
      return {start, end, label: label(start, end)};
    });

  switch (kind) {
    case 'day':
      return list(eachDayOfInterval(span), (start) => start, writeDay);
    case 'week':
      return list(
        eachWeekOfInterval(span, MONDAY),
        (start) => addDays(start, 6),
        (start, end) => `${writeDay(start)} - ${writeDay(end)}`,
      );
    case 'month':
      return list(eachMonthOfInterval(span), lastDayOfMonth, (start) => write(start, 'MMMM'));
    case 'year':
      return list(eachYearOfInterval(span), lastDayOfYear, (start) => write(start, 'yyyy'));
    case 'personalized':
      return [];
  }
}

const capitalizeWord = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const findStart: Record<PeriodKind, (today: Date) => Date> = {
  day: (today) => subDays(today, 7),
  week: (today) => subMonths(today, 3),
  month: (today) => subYears(today, 1),
  year: (today) => subYears(today, 6),
  personalized: (today) => today,
};

/** The last periods of a kind, oldest first. */
export function resolveIntervals({interval, localized}: {interval: PeriodKind; localized?: {name?: string}}) {
  const locale = localized?.name === 'pt-br' ? ptBR : es;
  const today = new Date();
  const span = {start: findStart[interval](today), end: today};

  return listPeriods(interval, span, (date, pattern) => format(date, pattern, {locale})).map(
    ({label, ...period}): DateIntervalItem => ({
      dateManagement: {interval: period},
      label: capitalizeWord(label),
    }),
  );
}
