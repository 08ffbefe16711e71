import {clamp} from 'date-fns/clamp';
import {fromZonedTime} from 'date-fns-tz/fromZonedTime';
import {findDayEnd, parseDay, toDayText} from 'native-ui-kit/dates/days';
import {device} from '@/platform/device';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';

/** What to store for a picked day, given as "2026-03-05": this moment if it is today in the time zone, else noon. */
export function findInstantOf(day: string, timeZone = device.timeZone()) {
  const now = new Date();
  const isToday = toDayText(convertUTCToLocalTime(now, timeZone)) === day;
  const instant = isToday ? now : fromZonedTime(`${day}T12:00`, timeZone);

  // Lists go by the days of this device, which may be far away.
  const start = parseDay(day);
  return clamp(instant, {start, end: findDayEnd(start)});
}
