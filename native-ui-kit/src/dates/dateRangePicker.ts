/*
 * Turns a kind of period and a date into a list of periods and the place of the one that holds the
 * date. A change takes nothing from the previous state: the list is built anew from the action and
 * the clock that `resolveIntervals` reads.
 */
import {CalendarTabDateVariants, resolveIntervals, type DateIntervalItem, type PeriodKind} from './periods';

interface DateRangePickerState {
  /** The place of the current period, or -1. */
  activeIndex: number;
  currentDateRange: {startDate?: Date; endDate?: Date};
  currentIntervals: PeriodKind;
  /** Newest first. */
  dateIntervals: DateIntervalItem[];
}

export enum DateRangePickerActionEnum {
  CHANGE_INTERVALS = 'CHANGE_INTERVALS',
}

interface ChangeIntervals {
  type: DateRangePickerActionEnum;
  /** The period that holds it is the current one. */
  date: Date;
  interval?: PeriodKind;
  localized?: {name?: string};
}

const loadedAt = new Date();

export const DATE_PICKER_INITIAL_STATE: DateRangePickerState = {
  activeIndex: -1,
  currentDateRange: {startDate: loadedAt, endDate: loadedAt},
  currentIntervals: CalendarTabDateVariants.today,
  dateIntervals: [],
};

export function dateRangePickerReducer(
  state: DateRangePickerState,
  {type, date, interval = CalendarTabDateVariants.today, localized}: ChangeIntervals,
): DateRangePickerState {
  if (type !== DateRangePickerActionEnum.CHANGE_INTERVALS) return state;

  // Reversed before the search, because `activeIndex` counts from the newest: in May, March is at
  // 2.
  const dateIntervals = resolveIntervals({interval, localized}).reverse();
  const activeIndex = dateIntervals.findIndex(({dateManagement}) => {
    const {start, end} = dateManagement.interval;
    return start <= date && date <= end;
  });
  // When no period holds the date, both ends become undefined and the earlier range is not kept.
  const {start, end} = dateIntervals[activeIndex]?.dateManagement.interval ?? {};
  return {activeIndex, currentDateRange: {startDate: start, endDate: end}, currentIntervals: interval, dateIntervals};
}
