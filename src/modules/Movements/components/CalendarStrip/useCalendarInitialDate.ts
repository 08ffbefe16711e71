/*
 * Runs once the store has periods: it first applies the initial date, if one is given, and then
 * scrolls the list to the store's active index. The effect depends on whether periods exist and
 * not on the list of them, so exchanging one filled list for another does not apply the initial
 * date again.
 */
import {useEffect, useEffectEvent, type RefObject} from 'react';
import type {FlatList} from 'react-native';
import {dateRangePickerStore, useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import type {DateRangeInterval} from '@/modules/Movements/types';
import {findPosition} from '@/modules/Movements/utils/dateRanges';

/** Selects the period asked for, if any, and brings the selected one to the right end. */
export function useCalendarInitialDate(
  list: RefObject<FlatList<DateRangeInterval> | null>,
  initialDate?: string | number,
) {
  const {hasIntervals} = useDateRangePicker(({selectedInterval}) => ({hasIntervals: selectedInterval.length > 0}));

  const selectInitialDate = useEffectEvent(() => {
    const {selectedInterval, setSelectedDate, setActiveIndex} = dateRangePickerStore.getState();
    // Text is looked up as a date, a number is the position itself; without either, -1 finds no
    // period and the store's choice stays.
    const position = typeof initialDate === 'string' ? findPosition(selectedInterval, initialDate) : initialDate || -1;
    const interval: DateRangeInterval | undefined = selectedInterval[position];
    if (!interval) return;
    setSelectedDate(interval);
    setActiveIndex(position);
  });

  useEffect(() => {
    if (!hasIntervals) return;
    selectInitialDate();
    // The list has to be drawn before it can scroll.
    const timer = setTimeout(
      () => list.current?.scrollToIndex({index: dateRangePickerStore.getState().activeIndex}),
      100,
    );
    return () => clearTimeout(timer);
  }, [hasIntervals, initialDate, list]);
}
