import {addHours} from 'date-fns/addHours';
import {fromZonedTime} from 'date-fns-tz/fromZonedTime';
import {toDayText} from 'native-ui-kit/dates/days';
import {convertUTCToLocalTime} from '@/modules/core/format/convertUTCToLocalTime';
import {device} from '@/platform/device';

/** The first instant of a day, given as "2026-03-05", in a time zone. */
export function startOfDayIn(day: string, timeZone = device.timeZone()) {
  const midnight = fromZonedTime(`${day}T00:00`, timeZone);
  // Where clocks skip from midnight to one, the day begins at one and the library answers with the evening before.
  const isDayBefore = toDayText(convertUTCToLocalTime(midnight, timeZone)) !== day;
  return isDayBefore ? addHours(midnight, 1) : midnight;
}
