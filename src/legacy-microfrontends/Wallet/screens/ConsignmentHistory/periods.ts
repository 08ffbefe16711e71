/** By what the payouts are looked through, in the words of the strip of dates. */
export const CalendarTabDateVariants = {
  today: 'day',
  lastWeek: 'week',
  lastMonth: 'month',
  lastYear: 'year',
} as const;
export type CalendarTabDateVariants = (typeof CalendarTabDateVariants)[keyof typeof CalendarTabDateVariants];
