export const CalendarThemes = {default: 'default'} as const;

/** How large the days of a month are drawn. */
export interface MonthLook {
  /** Height and width of a day's disc. */
  cellSize: number;
  fontSize: number;
}

type Looks = Record<string, MonthLook | undefined> & Record<keyof typeof CalendarThemes, MonthLook>;

const calendarThemes: Record<'card' | 'list', Looks> = {
  card: {default: {cellSize: 38, fontSize: 12}},
  list: {default: {cellSize: 46, fontSize: 14}},
};

/** A name without a look gets the default one. */
export const getCalendarTheme = (place: keyof typeof calendarThemes, name: string) =>
  calendarThemes[place][name] ?? calendarThemes[place].default;
