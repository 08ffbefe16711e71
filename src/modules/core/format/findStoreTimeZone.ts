import {getTimezoneOffset} from 'date-fns-tz/getTimezoneOffset';
import {COUNTRIES, type Country} from '@/modules/core/tables/countries';
import {device} from '@/platform/device';

const MINUTE = 60_000;

/** Midwinter and midsummer: not every place changes its clocks in between. */
const listSeasons = () => [0, 6].map((month) => new Date(new Date().getFullYear(), month));

/** Lists ask for each row, and asking a phone's engine takes long. */
const knownOffsets = new Map<string, number[]>();

function getOffsets(timeZone: string) {
  const offsets = knownOffsets.get(timeZone) ?? listSeasons().map((date) => getTimezoneOffset(timeZone, date) / MINUTE);
  knownOffsets.set(timeZone, offsets);
  return offsets;
}

/** How many hours the clocks of a country are behind and ahead of its main one. The others have a single clock. */
const spans: Partial<Record<number, [behind: number, ahead: number]>> = {
  [COUNTRIES.MÉXICO]: [2, 1],
  [COUNTRIES.CHILE]: [2, 1],
  [COUNTRIES.ECUADOR]: [1, 0],
  [COUNTRIES.BRASIL]: [2, 1],
  // Older phones still put its clocks back in winter, so people there choose a neighbour's.
  [COUNTRIES.PARAGUAY]: [0, 1],
  [COUNTRIES.ESTADOS_UNIDOS]: [6, 1],
  [COUNTRIES.ESPANA]: [1, 0],
  [COUNTRIES.PORTUGAL]: [1, 0],
};

/**
 * The zone whose days a store keeps: that of the phone, as long as its clock may be one of the country's. Abroad, and
 * where clocks show the same all year, it is the country's main one.
 */
export function findStoreTimeZone({id = 0, timeZone}: Partial<Country>) {
  if (!timeZone) return device.timeZone();
  const [behind, ahead] = spans[id] ?? [0, 0];
  const offsets = getOffsets(timeZone);
  const hoursAhead = listSeasons().map((date, index) => (-date.getTimezoneOffset() - offsets[index]!) / 60);
  const isAbroad = hoursAhead.some((hours) => hours > ahead || hours < -behind);
  const isSameClock = hoursAhead.every((hours) => hours === 0);
  return isAbroad || isSameClock ? timeZone : device.timeZone();
}
