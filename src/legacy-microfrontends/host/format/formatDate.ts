import {formatDate as formatAppDate} from '@/modules/core/format/formatDate';

/** Writes Spanish names whatever the user's language. */
export const formatDate = (date: Date | number | string, formatStr = 'dd MMM yyyy') => formatAppDate({date, formatStr});
