/** The kinds of date range; other features send them on as they are. */
export const DateRangeType = {
  daily: 'day',
  lastWeek: 'week',
  lastMonth: 'month',
  lastYear: 'year',
  custom: 'personalized',
} as const;
export type DateRangeType = (typeof DateRangeType)[keyof typeof DateRangeType];

export interface SelectedDateRange {
  /** First and last instant of the range, as ISO texts and as epoch milliseconds. */
  startDate: string;
  endDate: string;
  startDateTp: number;
  endDateTp: number;
}

/** One of the periods to choose from. */
export interface DateRangeInterval {
  /** Epoch milliseconds of its first instant. */
  id: number;
  label: string;
  startDate: string;
  endDate: string;
}

/** A chosen client, supplier, employee or payment method; a method's number is written as text. */
export interface MovementsFilter {
  id: string;
}
