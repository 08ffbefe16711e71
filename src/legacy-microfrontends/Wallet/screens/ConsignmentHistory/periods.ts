import {CalendarTabDateVariants as KitPeriods} from 'native-ui-kit/dates/periods';

const {none: _none, ...periods} = KitPeriods;

/** By what the payouts are looked through. */
export const CalendarTabDateVariants = periods;
export type CalendarTabDateVariants = (typeof periods)[keyof typeof periods];
