import {startOfWeek} from 'date-fns/startOfWeek';

/** Midnight of the Monday before or on the date. */
export const getWeekStart = (date = new Date()) => startOfWeek(date, {weekStartsOn: 1});

/** Whether the date lies in a week before the current one; false for what is no date. */
export const getRelativeWeek = (date: Date) => getWeekStart(date) < getWeekStart();
