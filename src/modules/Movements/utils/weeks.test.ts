import {getRelativeWeek, getWeekStart} from './weeks';

afterEach(() => jest.useRealTimers());

it.each([
  {day: new Date(2024, 4, 19), monday: new Date(2024, 4, 13)},
  {day: new Date(2024, 4, 13, 23, 59), monday: new Date(2024, 4, 13)},
  {day: new Date(2024, 2, 3), monday: new Date(2024, 1, 26)},
])('finds the Monday of $day', ({day, monday}) => {
  expect(getWeekStart(day)).toEqual(monday);
});

it.each([
  {day: new Date(2024, 4, 12, 23, 59), isEarlier: true},
  {day: new Date(2024, 4, 13), isEarlier: false},
  {day: new Date(2024, 4, 19), isEarlier: false},
  {day: new Date(2024, 5, 1), isEarlier: false},
  {day: new Date(NaN), isEarlier: false},
])('tells on a Wednesday whether $day belongs to an earlier week', ({day, isEarlier}) => {
  jest.useFakeTimers({now: new Date(2024, 4, 15, 12)});
  expect(getRelativeWeek(day)).toBe(isEarlier);
});
