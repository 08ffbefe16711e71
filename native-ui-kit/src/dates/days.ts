import type {CalendarLanguage} from './languages';

/** What a calendar reports for a pressed day. */
export interface DayRecord {
  /** The day as "yyyy-MM-dd". */
  dateString: string;
  day: number;
  /** 1 to 12. */
  month: number;
  year: number;
}

export const twoDigits = (value: number) => String(value).padStart(2, '0');

export const toDayText = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** Reads "2026-03-01" as that day here; read as an instant it would be the evening before in Bogotá. */
export function parseDay(text: string) {
  const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
}

/** Where clocks go back at midnight the last minute of a day comes twice; this is the end of the second one. */
export const findDayEnd = (date: Date) =>
  new Date(new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1).getTime() - 1);

export const toDayRecord = (date: Date): DayRecord => ({
  dateString: toDayText(date),
  day: date.getDate(),
  month: date.getMonth() + 1,
  year: date.getFullYear(),
});

/** The weeks of a month, from Monday, with nothing where a neighbouring month's days would be. */
export function listWeeks(year: number, month: number) {
  const daysBefore = (new Date(year, month, 1).getDay() + 6) % 7;
  const days = new Date(year, month + 1, 0).getDate();

  return Array.from({length: Math.ceil((daysBefore + days) / 7)}, (_, week) =>
    Array.from({length: 7}, (__, column) => {
      const day = week * 7 + column - daysBefore + 1;
      return day >= 1 && day <= days ? new Date(year, month, day) : undefined;
    }),
  );
}

/** Such as "Lun, Ene 15". */
export function getFormatteSelectedDate(date: Date, language: CalendarLanguage) {
  const {shortWeekdays, shortMonths} = language;
  return `${shortWeekdays[date.getDay()]}, ${shortMonths[date.getMonth()]} ${date.getDate()}`;
}
