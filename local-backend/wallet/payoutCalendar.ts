import {addDays, startOfDay, toDay} from '../books/calendar';

const HOUR = 60 * 60_000;

/** When banks have entered a day's transfers. */
const BANKS_CLOSE = 18 * HOUR;

export interface PayoutTimes {
  /** The working day whose money it is, which gives the payout its number: "20261231". */
  id: string;
  sentAt: number;
  arrivesAt: number;
}

const isWorkingDay = (day: string) => ![0, 6].includes(new Date(day).getUTCDay());

function findWorkingDay(day: string) {
  let found = day;
  while (!isWorkingDay(found)) found = addDays(found, 1);
  return found;
}

/** Money of a working day, and of the free days before it, is sent when it ends and arrives the next one. */
export function createPayoutCalendar(timeZone: string) {
  const known = new Map<string, PayoutTimes>();

  return (instant: number) => {
    const day = toDay(instant, timeZone);
    const times = known.get(day) ?? planPayout(findWorkingDay(day), timeZone);
    known.set(day, times);
    return times;
  };
}

function planPayout(workingDay: string, timeZone: string): PayoutTimes {
  const next = addDays(workingDay, 1);
  return {
    id: workingDay.replaceAll('-', ''),
    sentAt: startOfDay(next, timeZone),
    arrivesAt: startOfDay(findWorkingDay(next), timeZone) + BANKS_CLOSE,
  };
}
