import {differenceInDays} from 'date-fns/differenceInDays';

/** The length of a range in days, the first and the last one counted. */
export const differenceInDaysInclusive = (start: Date, end: Date) => differenceInDays(end, start) + 1;
