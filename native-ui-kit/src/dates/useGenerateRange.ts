import {useState} from 'react';
import {getSelectionDatesState, markRange, type DateRange} from './range';

/** The range that taps choose, and the marks that show it. */
export function useGenerateRange() {
  const [selectedDate, setSelectedDate] = useState<DateRange>({});
  const chooseDay = (day: string) => setSelectedDate((previous) => getSelectionDatesState(previous, day));

  return {selectedDate, markedDates: markRange(selectedDate), chooseDay};
}
