/** Whether something is younger than a time. A date in the future is from a clock that has been set back since. */
export function isYoung(date: number, lifetime: number) {
  const age = Date.now() - date;
  return age >= 0 && age < lifetime;
}
