import {parseISO} from 'date-fns/parseISO';

/** Takes a day without a time, as "2024-05-01", for that day where the user is. */
export const readDate = <Instant>(date: Instant | string) => (typeof date === 'string' ? parseISO(date) : date);
