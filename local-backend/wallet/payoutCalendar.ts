import {addDays, startOfDay, toDay} from '../books/calendar';

const HOUR = 60 * 60_000;

/** Every terminal pays into a Colombian bank, wherever its store says that it is. */
const TIME_ZONE = 'America/Bogota';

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

const known = new Map<string, PayoutTimes>();

/** Money of a working day, and of the free days before it, is sent when it ends and arrives the next one. */
export function getPayout(instant: number) {
  const day = toDay(instant, TIME_ZONE);
  const times = known.get(day) ?? planPayout(findWorkingDay(day));
  known.set(day, times);
  return times;
}

function planPayout(workingDay: string): PayoutTimes {
  const next = addDays(workingDay, 1);
  return {
    id: workingDay.replaceAll('-', ''),
    sentAt: startOfDay(next, TIME_ZONE),
    arrivesAt: startOfDay(findWorkingDay(next), TIME_ZONE) + BANKS_CLOSE,
  };
}
