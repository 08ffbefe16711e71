import {formatDate} from './formatDate';
import {getDatesDifferenceCounter} from './getDatesDifferenceCounter';
import {getDaysDifference} from './getDaysDifference';
import {toDateOrNull} from './toDateOrNull';

const noon = new Date(2024, 1, 5, 12);
const later = (seconds: number) => new Date(noon.getTime() + seconds * 1000);

it('names months in Spanish', () => {
  expect(formatDate(noon)).toBe('05 feb 2024');
});

it.each([
  {hours: 25, days: 2},
  {hours: 24, days: 1},
  {hours: 23, days: 1},
  {hours: 0.5, days: 0},
])('counts $hours hours as $days days', ({hours, days}) => {
  expect(getDaysDifference(noon.toISOString(), later(hours * 3600))).toBe(days);
});

it('counts down to an end and stays at zero after it', () => {
  expect(getDatesDifferenceCounter(later(90_061), noon)).toEqual({days: 1, hours: 1, minutes: 1, seconds: 1});
  expect(getDatesDifferenceCounter(noon, later(5))).toEqual({days: 0, hours: 0, minutes: 0, seconds: 0});
});

it.each([
  {value: 0, date: null},
  {value: '', date: null},
  {value: {}, date: null},
  {value: noon.getTime(), date: noon},
  {value: noon.toISOString(), date: noon},
])('reads the stored value $value as $date', ({value, date}) => {
  expect(toDateOrNull(value)).toEqual(date);
});
