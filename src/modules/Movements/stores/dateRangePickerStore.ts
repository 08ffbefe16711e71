import {createStore, useStore} from 'zustand';
import {useShallow} from 'zustand/react/shallow';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {DateRangeType, type DateRangeInterval, type SelectedDateRange} from '@/modules/Movements/types';

/** How many months back the calendar goes; 0 leaves it at its own limit. */
export const PAST_SCROLL_UNLIMITED = 0;
export const PAST_SCROLL_6_MONTHS = 6;

type Days = Pick<SelectedDateRange, 'startDate' | 'endDate'>;

interface DateRangePickerState {
  /** Absent until a screen has chosen the first range. */
  selectedDate?: SelectedDateRange;
  /** The kind of that range; while another kind is chosen, its periods come a moment later. */
  selectedKind: DateRangeType;
  /** The periods on offer, the newest first; none for a range of one's own. */
  selectedInterval: DateRangeInterval[];
  activeIndex: number;
  dateRangeType: DateRangeType;
  /** What a range of one's own is called. */
  customDateLabel?: string;
  showCalendar: boolean;
  pastScrollRange: number;
  setSelectedDate(days: Days): void;
  /** Offers other periods and selects the newest; the same ones again leave the choice as it is. */
  setSelectedInterval(intervals: DateRangeInterval[]): void;
  setActiveIndex(activeIndex: number): void;
  /** Selects the period on offer that holds a moment, unless the chosen days do. False when there is none. */
  showPeriodOf(date: Date): boolean;
  setDateRangeType(dateRangeType: DateRangeType): void;
  setCustomDateLabel(customDateLabel: string): void;
  setShowCalendar(showCalendar: boolean): void;
  setPastScrollRange(pastScrollRange: number): void;
  reset(): void;
}

const select = ({startDate, endDate}: Days, selectedKind: DateRangeType) => ({
  selectedDate: {startDate, endDate, startDateTp: Date.parse(startDate), endDateTp: Date.parse(endDate)},
  selectedKind,
});

/** The one date range that all screens with money over time share. */
export const dateRangePickerStore = createStore<DateRangePickerState>((set, get, store) => ({
  selectedKind: DateRangeType.daily,
  selectedInterval: [],
  activeIndex: 0,
  dateRangeType: DateRangeType.daily,
  showCalendar: false,
  pastScrollRange: PAST_SCROLL_UNLIMITED,
  setSelectedDate: (days) => set(select(days, get().dateRangeType)),
  setSelectedInterval(intervals) {
    if (JSON.stringify(intervals) === JSON.stringify(get().selectedInterval)) return;
    const [newest] = intervals;
    set({selectedInterval: intervals, ...(newest && {...select(newest, get().dateRangeType), activeIndex: 0})});
  },
  setActiveIndex: (activeIndex) => set({activeIndex}),
  showPeriodOf(date) {
    const {selectedDate, selectedInterval, dateRangeType} = get();
    const holdsDate = ({startDate, endDate}: Days) => new Date(startDate) <= date && date <= new Date(endDate);
    if (selectedDate && holdsDate(selectedDate)) return true;
    const activeIndex = selectedInterval.findIndex(holdsDate);
    const period = selectedInterval[activeIndex];
    if (period) set({...select(period, dateRangeType), activeIndex});
    return period !== undefined;
  },
  setDateRangeType: (dateRangeType) => set({dateRangeType}),
  setCustomDateLabel: (customDateLabel) => set({customDateLabel}),
  setShowCalendar: (showCalendar) => set({showCalendar}),
  setPastScrollRange: (pastScrollRange) => set({pastScrollRange}),
  reset: () => set(store.getInitialState(), true),
}));

onSessionEnd(() => dateRangePickerStore.getState().reset());

/** Redraws only when one of the chosen fields changes. */
export const useDateRangePicker = <Fields extends object>(choose: (state: DateRangePickerState) => Fields) =>
  useStore(dateRangePickerStore, useShallow(choose));
