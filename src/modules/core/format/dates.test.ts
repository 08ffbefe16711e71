import {convertUTCToLocalTime} from './convertUTCToLocalTime';
import {differenceInDaysInclusive} from './differenceInDaysInclusive';
import {formatDate} from './formatDate';

const noon = new Date(2024, 1, 5, 12);

it('names months in the language asked for', () => {
  const write = (locale?: string) => formatDate({date: noon, formatStr: 'd LLLL', locale});
  expect([write('pt'), write('pt-BR'), write('es-MX'), write()]).toEqual([
    '5 fevereiro',
    '5 fevereiro',
    '5 febrero',
    '5 febrero',
  ]);
});

it('counts both ends of a range', () => {
  expect(differenceInDaysInclusive(new Date(2024, 4, 1), new Date(2024, 4, 31, 23, 59, 59))).toBe(31);
  expect(differenceInDaysInclusive(noon, noon)).toBe(1);
});

it('reads the clock of another time zone', () => {
  const local = convertUTCToLocalTime('2024-05-01T02:30:00Z', 'America/Bogota');
  expect([local.getDate(), local.getHours(), local.getMinutes()]).toEqual([30, 21, 30]);
});
