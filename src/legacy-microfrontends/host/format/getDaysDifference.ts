import {differenceInHours} from 'date-fns/differenceInHours';
import {readDate} from '@/modules/core/format/readDate';

/** Days from one date to the other; a day that has begun counts. */
export const getDaysDifference = (from: Date | string, to: Date | string) =>
  Math.ceil(differenceInHours(readDate(to), readDate(from)) / 24);
