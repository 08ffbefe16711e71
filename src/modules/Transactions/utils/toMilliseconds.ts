/** Forms keep dates as they please; a text may also hold milliseconds. */
export type Instant = Date | number | string;

export const toMilliseconds = (instant: Instant) =>
  new Date(typeof instant === 'string' && /^\d+$/.test(instant) ? Number(instant) : instant).getTime();
