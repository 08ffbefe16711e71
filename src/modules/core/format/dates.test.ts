import {formatDate as formatSpanishDate} from './commonsFormat';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';
import {differenceInDaysInclusive} from './differenceInDaysInclusive';
import {formatDate} from './formatDate';
import {getDatesDifferenceCounter} from './getDatesDifferenceCounter';
import {getDaysDifference} from './getDaysDifference';

const noon = new Date(2024, 1, 5, 12);
const later = (seconds: number) => new Date(noon.getTime() + seconds * 1000);

it('names months in the language asked for', () => {
  const write = (locale?: string) => formatDate({date: noon, formatStr: 'd LLLL', locale});
  expect([write('pt'), write('pt-BR'), write('es-MX'), write()]).toEqual([
    '5 fevereiro',
    '5 fevereiro',
    '5 febrero',
    '5 febrero',
  ]);
  expect(formatSpanishDate(noon)).toBe('05 feb 2024');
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

it('counts both ends of a range', () => {
  expect(differenceInDaysInclusive(new Date(2024, 4, 1), new Date(2024, 4, 31, 23, 59, 59))).toBe(31);
  expect(differenceInDaysInclusive(noon, noon)).toBe(1);
});

it('reads the clock of another time zone', () => {
  const local = convertUTCToLocalTime('2024-05-01T02:30:00Z', 'America/Bogota');
  expect([local.getDate(), local.getHours(), local.getMinutes()]).toEqual([30, 21, 30]);
});
