import {toZonedTime} from 'date-fns-tz/toZonedTime';
import {device} from '@/platform/device';
import {readDate} from './readDate';

/** A date whose local clock reads what clocks in the time zone show at that instant. */
export function convertUTCToLocalTime(instant: Date | string, timeZone = device.timeZone()) {
  const date = readDate(instant);
  // A phone can be in a zone that its engine doesn't know by name.
  return timeZone === device.timeZone() ? date : toZonedTime(date, timeZone);
}
