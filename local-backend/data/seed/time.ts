const HOUR = 60 * 60_000;
export const DAY = 24 * HOUR;

/** Colombia keeps five hours behind UTC all year. */
const OFFSET = 5 * HOUR;

export const startOfToday = () => Math.floor((Date.now() - OFFSET) / DAY) * DAY + OFFSET;

/** An instant while a shop is open, from 7 to 21 o'clock; what belongs to today lies in the past. */
export function during(daysAgo: number, part: number) {
  const opening = startOfToday() - daysAgo * DAY + 7 * HOUR;
  if (daysAgo > 0) return opening + part * 14 * HOUR;
  // Somebody who looks at the demo before it opens finds the sales of a night.
  const start = Date.now() - opening > HOUR ? opening : startOfToday();
  return start + (Date.now() - start) * part;
}

/** So many sales have been made by whatever hour somebody looks. */
const FEW = 6;

/** When a day's sales were made, given the part of the day that each is planned for; today's, as far as it has come. */
export function listTimes(daysAgo: number, parts: number[]) {
  const opening = startOfToday() - daysAgo * DAY + 7 * HOUR;
  const times = parts.map((part) => opening + part * 14 * HOUR).filter((time) => time < Date.now());
  const few = Math.min(FEW, parts.length);
  return times.length >= few ? times : Array.from({length: few}, (_, index) => during(0, (index + 0.5) / few));
}

/** Spreads what is evenly spaced over a day as customers come, given how many do in each hour from 7 on. */
export function createRush(customers: number[]) {
  const all = customers.reduce((sum, count) => sum + count, 0);
  return (part: number) => {
    let left = part * all;
    const hour = customers.findIndex((count) => (left -= count) < 0);
    return (hour + 1 + left / customers[hour]!) / customers.length;
  };
}
