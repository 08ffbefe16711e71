import {format} from 'date-fns/format';
import {es} from 'date-fns/locale/es';
import {readDate} from '@/modules/core/format/readDate';

/** A date in Spanish; what is no date, or has no valid pattern, gives an empty text. */
export function formatTime(time: Date | number | string, pattern: string) {
  try {
    return format(readDate(time), pattern, {locale: es});
  } catch {
    return '';
  }
}
