import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {es} from 'date-fns/locale/es';
import {readDate} from '@/modules/core/format/readDate';

/** A date in Spanish; what is no date, or has no valid pattern, gives an empty text. */
export function formatTime(time: Date | number | string, pattern: string) {
  try {
    const date = readDate(time);
    return format(isValid(date) ? date : new Date(time), pattern, {locale: es});
  } catch {
    return '';
  }
}
