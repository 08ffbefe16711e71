import {format} from 'date-fns/format';
import {es} from 'date-fns/locale/es';

/** A date with Spanish names whatever the user's language; for screens there is the one in `core/format`. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy') =>
  format(date, pattern, {locale: es});
