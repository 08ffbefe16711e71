import {toDayText} from 'native-ui-kit/dates/days';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';
import {findInstantOf} from './findInstantOf';

afterEach(() => jest.useRealTimers());

// Wherever the tests run, some of these lie hours to the west and some to the east.
it.each(['Pacific/Honolulu', 'America/Manaus', 'America/Santiago', 'Europe/Madrid', 'Asia/Tokyo', 'Pacific/Auckland'])(
  'stores a day picked for a store in %s so that it is that day there and on this device',
  (timeZone) => {
    jest.useFakeTimers({now: new Date('2026-03-05T15:00:00Z')});
    for (const day of ['2025-09-07', '2026-01-01', '2026-03-04', '2026-03-05', '2026-03-06', '2026-12-31']) {
      const instant = findInstantOf(day, timeZone);
      expect([toDayText(convertUTCToLocalTime(instant, timeZone)), toDayText(instant)]).toEqual([day, day]);
    }
  },
);

it('stores noon, and for today the time of now', () => {
  const {timeZone} = Intl.DateTimeFormat().resolvedOptions();
  jest.useFakeTimers({now: new Date(2026, 2, 5, 8, 15)});
  expect(findInstantOf('2026-03-04', timeZone)).toEqual(new Date(2026, 2, 4, 12));
  expect(findInstantOf('2026-03-05', timeZone)).toEqual(new Date());
});
