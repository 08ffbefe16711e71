import {colors} from '../theme/colors';
import {parseDay, toDayText} from './days';
import type {CalendarLanguage} from './languages';
import type {DayMark} from './Month';

/** The chosen first and last day, each as "yyyy-MM-dd". */
export interface DateRange {
  startDate?: string;
  endDate?: string;
}

/** The first tap begins a range and the second ends it; a tap before the first day, or a third one, begins anew. */
export function getSelectionDatesState({startDate, endDate}: DateRange, selectedDay: string): DateRange {
  const endsRange = startDate && !endDate && selectedDay >= startDate;
  return endsRange ? {startDate, endDate: selectedDay} : {startDate: selectedDay};
}

function generateDateRange(startDate: string, endDate: string) {
  const days = [];
  for (const day = parseDay(startDate); toDayText(day) <= endDate; day.setDate(day.getDate() + 1)) {
    days.push(toDayText(day));
  }
  return days;
}

/** Discs on the first and last of the days and a band over those between. */
function generateMarketDates(days: string[]): Record<string, DayMark> {
  return Object.fromEntries(
    days.map((day, index) => {
      const isFirst = index === 0;
      const isLast = index === days.length - 1;
      const disc = {selected: true, selectedColor: colors.primary.primary_500};
      return [day, {...((isFirst || isLast) && disc), continuesBefore: !isFirst, continuesAfter: !isLast}];
    }),
  );
}

const generateMarkedDay = (day: string) => generateMarketDates([day]);

export function markRange({startDate, endDate}: DateRange) {
  if (!startDate) return {};
  return endDate ? generateMarketDates(generateDateRange(startDate, endDate)) : generateMarkedDay(startDate);
}

/** Such as "15 Ene - 3 Feb". */
export function getFormatteSelectedRange({startDate, endDate}: DateRange, language: CalendarLanguage) {
  if (!startDate) return language.emptyRange;
  const write = (text: string) => {
    const day = parseDay(text);
    return `${day.getDate()} ${language.shortMonths[day.getMonth()]}`;
  };
  return endDate && endDate !== startDate ? `${write(startDate)} - ${write(endDate)}` : write(startDate);
}
