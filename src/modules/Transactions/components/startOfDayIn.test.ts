import {startOfDayIn} from './startOfDayIn';

it.each([
  {timeZone: 'America/Bogota', day: '2026-03-05', start: '2026-03-05T05:00:00.000Z'},
  {timeZone: 'Europe/Madrid', day: '2026-07-01', start: '2026-06-30T22:00:00.000Z'},
  // Clocks in Chile skip the first hour of this day.
  {timeZone: 'America/Santiago', day: '2025-09-07', start: '2025-09-07T04:00:00.000Z'},
])('$day in $timeZone begins at $start', ({timeZone, day, start}) => {
  expect(startOfDayIn(day, timeZone).toISOString()).toBe(start);
});
