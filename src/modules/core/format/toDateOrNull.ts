/** A date from a stored value, or null where there is none. */
export function toDateOrNull(value: unknown) {
  if (!value) return null;
  if (value instanceof Date) return value;
  return typeof value === 'string' || typeof value === 'number' ? new Date(value) : null;
}
