import {format} from 'date-fns/format';
import {es} from 'date-fns/locale/es';
import {readDate} from '@/modules/core/format/readDate';

/** A date with Spanish names whatever the user's language; for screens there is the one in `core/format`. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy') =>
  format(readDate(date), pattern, {locale: es});
