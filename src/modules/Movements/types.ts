export type DateRangeType = 'day' | 'week' | 'month' | 'year' | 'personalized';

export interface SelectedDateRange {
  /** First and last instant of the range, as ISO texts and as epoch milliseconds. */
  startDate: string;
  endDate: string;
  startDateTp: number;
  endDateTp: number;
}
