import {toZonedTime} from 'date-fns-tz/toZonedTime';
import {device} from '@/platform/device';
import {readDate} from './readDate';

/** A date whose local clock reads what clocks in the time zone show at that instant. */
export const convertUTCToLocalTime = (instant: Date | string, timeZone = device.timeZone()) =>
  toZonedTime(readDate(instant), timeZone);
