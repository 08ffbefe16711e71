import {useEffect} from 'react';
import {
  dateRangePickerStore,
  PAST_SCROLL_6_MONTHS,
  PAST_SCROLL_UNLIMITED,
  useDateRangePicker,
} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangeType} from '@/modules/Movements/types';

const EXCLUDED: DateRangeType[] = [DateRangeType.lastYear];

/** A detail lies over the dashboard, and the limit holds until both are closed. */
let openScreens = 0;

/** Keeps statistics to ranges that the back end can compare: no years, and none that began long ago. */
export function useStatsDateRangeLimiter() {
  const {kind} = useDateRangePicker(({dateRangeType}) => ({kind: dateRangeType}));

  useEffect(() => {
    const {setPastScrollRange} = dateRangePickerStore.getState();
    openScreens += 1;
    setPastScrollRange(PAST_SCROLL_6_MONTHS);
    return () => {
      openScreens -= 1;
      if (openScreens === 0) setPastScrollRange(PAST_SCROLL_UNLIMITED);
    };
  }, []);

  useEffect(() => {
    if (EXCLUDED.includes(kind)) dateRangePickerStore.getState().setDateRangeType(DateRangeType.daily);
  }, [kind]);

  return {excludeOptions: EXCLUDED};
}
