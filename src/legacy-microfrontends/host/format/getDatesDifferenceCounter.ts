import {differenceInSeconds} from 'date-fns/differenceInSeconds';
import {readDate} from '@/modules/core/format/readDate';

/** What a countdown shows: the time left until the end, all zeros once it is over. */
export function getDatesDifferenceCounter(end: Date | string, start: Date | string) {
  const left = Math.max(0, differenceInSeconds(readDate(end), readDate(start)));

  return {
    days: Math.floor(left / 86_400),
    hours: Math.floor((left % 86_400) / 3600),
    minutes: Math.floor((left % 3600) / 60),
    seconds: left % 60,
  };
}
