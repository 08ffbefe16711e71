import {readDate} from '@/modules/core/format/readDate';

/** A date from a stored value, or null where there is none. */
export function toDateOrNull(value: unknown) {
  if (!value) return null;
  if (typeof value === 'number') return new Date(value);
  return value instanceof Date || typeof value === 'string' ? readDate(value) : null;
}
