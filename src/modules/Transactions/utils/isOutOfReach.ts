import {differenceInYears} from 'date-fns/differenceInYears';
import type {Instant} from './toMilliseconds';

/** Only the web app lists what was a year ago or before; here the list says so. */
export const isOutOfReach = (startDate: Instant) => differenceInYears(Date.now(), startDate) !== 0;
