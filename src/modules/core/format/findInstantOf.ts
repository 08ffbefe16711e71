import {clamp} from 'date-fns/clamp';
import {differenceInMilliseconds} from 'date-fns/differenceInMilliseconds';
import {setHours} from 'date-fns/setHours';
import {subMilliseconds} from 'date-fns/subMilliseconds';
import {findDayEnd, parseDay} from 'native-ui-kit/dates/days';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';
import {getDayIn} from './getDayIn';

function findNoon(day: string, timeZone: string) {
  const noonHere = setHours(parseDay(day), 12);
  return subMilliseconds(noonHere, differenceInMilliseconds(convertUTCToLocalTime(noonHere, timeZone), noonHere));
}

/** What to store for a picked day, given as "2026-03-05": this moment if it is today in the time zone, else noon. */
export function findInstantOf(day: string, timeZone: string) {
  const instant = day === getDayIn(timeZone) ? new Date() : findNoon(day, timeZone);

  // Lists go by the days of this device, which may be far away.
  const start = parseDay(day);
  return clamp(instant, {start, end: findDayEnd(start)});
}
