import {fromZonedTime} from 'date-fns-tz/fromZonedTime';

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

export interface Range {
  startDate: number;
  endDate: number;
}

const formats = new Map<string, Intl.DateTimeFormat>();

/** The day of an instant in a time zone, as "2026-03-05". Every day here has this form. */
export function toDay(instant: number, timeZone: string) {
  // Making a format takes far longer than using it.
  const format = formats.get(timeZone) ?? new Intl.DateTimeFormat('sv', {timeZone, dateStyle: 'short'});
  formats.set(timeZone, format);
  return format.format(instant);
}

export const addDays = (day: string, count: number) =>
  new Date(Date.parse(day) + count * DAY).toISOString().slice(0, 10);

export const countDays = (first: string, last: string) => (Date.parse(last) - Date.parse(first)) / DAY + 1;

export function startOfDay(day: string, timeZone: string) {
  const midnight = fromZonedTime(`${day}T00:00`, timeZone).getTime();
  // Where clocks skip from midnight to one, the library answers with the evening before.
  return toDay(midnight, timeZone) === day ? midnight : midnight + HOUR;
}

/** From the first instant of one day to the last of another. */
export const wholeDays = (first: string, last: string, timeZone: string): Range => ({
  startDate: startOfDay(first, timeZone),
  endDate: startOfDay(addDays(last, 1), timeZone) - 1,
});

export function isTimeZone(name: string) {
  try {
    return Boolean(new Intl.DateTimeFormat('en', {timeZone: name}));
  } catch {
    return false;
  }
}
