import {toDayText} from 'native-ui-kit/dates/days';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';

/** The day that it is in a time zone, as "2026-03-05". */
export const getDayIn = (timeZone: string, instant: Date | string = new Date()) =>
  toDayText(convertUTCToLocalTime(instant, timeZone));
