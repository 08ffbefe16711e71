/*
 * Generates the periods in an effect and writes them to the shared store, whenever the kind, the
 * day, the store's creation date or the locale changes.
 */
import {useEffect} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {dateRangePickerStore, useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {generateIntervals} from '@/modules/Movements/utils/dateRanges';
import {useToday} from './useToday';

/** Keeps the periods on offer in step with the chosen kind, the store and the day. */
export function useCalendarInterval() {
  const {createdAt} = useSession().store;
  const {locale} = useGlobalContext().country;
  const {kind} = useDateRangePicker(({dateRangeType}) => ({kind: dateRangeType}));
  const today = useToday();

  useEffect(() => {
    // The day stays a number until here, since a new Date object among the dependencies would run
    // the effect after each render.
    const intervals = generateIntervals({kind, today: new Date(today), createdAt, locale});
    dateRangePickerStore.getState().setSelectedInterval(intervals);
  }, [kind, today, createdAt, locale]);
}
