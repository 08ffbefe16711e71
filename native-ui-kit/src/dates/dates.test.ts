/*
 * Checks the date helpers from parsing and week layout to range taps, period lists and the reducer
 * that searches them. The period tests run on a fixed clock, because `resolveIntervals` counts
 * back from the current moment; the others pass in their dates.
 */
import {DATE_PICKER_INITIAL_STATE, DateRangePickerActionEnum, dateRangePickerReducer} from './dateRangePicker';
import {getFormatteSelectedDate, listWeeks, parseDay} from './days';
import {findLanguage} from './languages';
import {resolveIntervals, type PeriodKind} from './periods';
import {getFormatteSelectedRange, getSelectionDatesState, markRange, type DateRange} from './range';

const PORTUGUESE = {name: 'pt-br'};

it('reads and names a day in local time', () => {
  expect(getFormatteSelectedDate(parseDay('2026-03-01'), findLanguage('es'))).toBe('Dom, Mar 1');
  // Sunday and March are shortened alike in Spanish and Portuguese, so the text is the same as
  // above.
  expect(getFormatteSelectedDate(parseDay('2026-03-01'), findLanguage(PORTUGUESE))).toBe('Dom, Mar 1');
  // The name must match "pt-br" exactly, so capitals lead to the Spanish names.
  expect(getFormatteSelectedDate(parseDay('2024-01-17'), findLanguage({name: 'pt-BR'}))).toBe('Mié, Ene 17');
});

it('lays a month out in weeks from Monday to Sunday', () => {
  // Month 2 is March, which starts on a Sunday in 2026: (0 + 6) % 7 gives 6 blanks, and 6 + 31 =
  // 37 cells need 6 weeks.
  const weeks = listWeeks(2026, 2).map((week) => week.map((date) => date?.getDate()));
  expect(weeks).toHaveLength(6);
  expect(weeks[0]).toEqual([undefined, undefined, undefined, undefined, undefined, undefined, 1]);
  // The sixth week starts at 5 * 7 + 0 - 6 + 1 = 30.
  expect(weeks[5]?.slice(0, 3)).toEqual([30, 31, undefined]);
});

it.each([
  {taps: ['2026-01-30'], range: {startDate: '2026-01-30'}, text: '30 Ene', days: 1},
  {
    taps: ['2026-01-30', '2026-02-02'],
    range: {startDate: '2026-01-30', endDate: '2026-02-02'},
    text: '30 Ene - 2 Feb',
    days: 4,
  },
  {taps: ['2026-01-30', '2026-01-10'], range: {startDate: '2026-01-10'}, text: '10 Ene', days: 1},
  {taps: ['2026-01-01', '2026-01-03', '2026-01-02'], range: {startDate: '2026-01-02'}, text: '2 Ene', days: 1},
  {taps: [], range: {}, text: 'Inicio - Fin', days: 0},
])('makes $text of the taps $taps', ({taps, range, text, days}) => {
  // Replays the taps in order from an empty range, each one working on the result of the one
  // before.
  const chosen = taps.reduce<DateRange>(getSelectionDatesState, {});
  expect(chosen).toEqual(range);
  expect(getFormatteSelectedRange(chosen, findLanguage('es'))).toBe(text);
  // There is one mark for each day, both ends included: 30 January to 2 February makes 4 across
  // the month's end.
  expect(Object.keys(markRange(chosen))).toHaveLength(days);
});

describe('periods up to today', () => {
  // This Sunday evening closes both a week and a month, so the newest week and month end on the
  // same day as today.
  beforeAll(() => jest.useFakeTimers({now: new Date(2026, 4, 31, 21)}));
  afterAll(() => jest.useRealTimers());

  // Both ends of the span count: 24 to 31 May is 8 days. Three months before 31 May is 28
  // February, as that month is shorter, and its week starts on Monday 23 February. From there to
  // 25 May are 13 steps of a week, so 14 weeks.
  it.each<{interval: PeriodKind; localized?: {name: string}; count: number; labels: [string, string]; last: Date[]}>([
    {
      interval: 'day',
      count: 8,
      labels: ['24 may', '31 may'],
      last: [new Date(2026, 4, 31), new Date(2026, 4, 31, 23, 59, 59, 999)],
    },
    {
      interval: 'week',
      count: 14,
      labels: ['23 feb - 01 mar', '25 may - 31 may'],
      last: [new Date(2026, 4, 25), new Date(2026, 4, 31, 23, 59, 59, 999)],
    },
    {
      interval: 'month',
      localized: PORTUGUESE,
      count: 13,
      labels: ['Maio', 'Maio'],
      last: [new Date(2026, 4, 1), new Date(2026, 4, 31, 23, 59, 59, 999)],
    },
    {
      interval: 'year',
      count: 7,
      labels: ['2020', '2026'],
      last: [new Date(2026, 0, 1), new Date(2026, 11, 31, 23, 59, 59, 999)],
    },
  ])('lists $count of the kind $interval', ({interval, localized, count, labels, last}) => {
    const periods = resolveIntervals({interval, localized});
    expect(periods).toHaveLength(count);
    const newest = periods.at(-1);
    expect([periods[0]?.label, newest?.label]).toEqual(labels);
    // Relies on `start` being set before `end` in the interval, as the values come in that order.
    expect(Object.values(newest?.dateManagement.interval ?? {})).toEqual(last);
  });

  // March is third from the newest, and its last minute still belongs to it. 1 January lies before
  // the eight listed days, and `personalized` lists no periods, so both give -1 and no start.
  it.each<{interval: PeriodKind; date: Date; activeIndex: number; startDate?: Date}>([
    {interval: 'month', date: new Date(2026, 2, 31, 23, 59), activeIndex: 2, startDate: new Date(2026, 2, 1)},
    {interval: 'day', date: new Date(2026, 0, 1), activeIndex: -1},
    {interval: 'personalized', date: new Date(2026, 4, 31), activeIndex: -1},
  ])('finds the $interval that holds a date at $activeIndex', ({interval, date, activeIndex, startDate}) => {
    const type = DateRangePickerActionEnum.CHANGE_INTERVALS;
    const state = dateRangePickerReducer(DATE_PICKER_INITIAL_STATE, {type, interval, date});
    expect(state.activeIndex).toBe(activeIndex);
    expect(state.currentDateRange.startDate).toEqual(startDate);
  });
});
