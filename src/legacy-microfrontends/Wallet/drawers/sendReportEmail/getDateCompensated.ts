/**
 * The range gives the time on the clock, written as if it were UTC: "2023-05-01T00:00:00.000Z" is the start of 1 May
 * wherever the phone is. The report wants the moment at which its clock shows that.
 */
export function getDateCompensated(date: Date | string) {
  const clock = new Date(date);
  const moment = new Date(
    clock.getUTCFullYear(),
    clock.getUTCMonth(),
    clock.getUTCDate(),
    clock.getUTCHours(),
    clock.getUTCMinutes(),
    clock.getUTCSeconds(),
    clock.getUTCMilliseconds(),
  );
  return moment.toISOString();
}
