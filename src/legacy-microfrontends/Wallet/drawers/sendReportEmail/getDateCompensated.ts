import {fromZonedTime} from 'date-fns-tz/fromZonedTime';
import {device} from '@/platform/device';

/**
 * The range gives the time on the clock as if it were UTC: "2023-05-01T00:00:00.000Z" is the start of 1 May wherever
 * the phone is. The report wants the moment at which its clock shows that.
 */
export function getDateCompensated(date: Date | string) {
  const clockTime = new Date(date).toISOString().replace('Z', '');
  return fromZonedTime(clockTime, device.timeZone()).toISOString();
}
