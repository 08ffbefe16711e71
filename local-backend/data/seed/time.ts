const HOUR = 60 * 60_000;
export const DAY = 24 * HOUR;

/** Colombia keeps five hours behind UTC all year. */
const OFFSET = 5 * HOUR;

export const startOfToday = () => Math.floor((Date.now() - OFFSET) / DAY) * DAY + OFFSET;

/** An instant while a shop is open, from 7 to 21 o'clock; what belongs to today lies in the past. */
export function during(daysAgo: number, part: number) {
  const today = startOfToday();
  return daysAgo === 0 ? today + (Date.now() - today) * part : today - daysAgo * DAY + 7 * HOUR + part * 14 * HOUR;
}
