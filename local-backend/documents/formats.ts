import {toZonedTime} from 'date-fns-tz';
import {storeDocumentTypesMap} from '@/data/documents/documents';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {formatDate} from '@/modules/core/format/formatDate';
import {formatNumber} from '@/modules/core/format/formatNumber';
import type {Range} from '../books/calendar';
import {getCountry, getTimeZone} from '../books/stores';
import type {Database} from '../data/database';
import {getTexts} from './texts';

interface Wishes {
  locale?: string;
  timezone?: string;
}

/** How a document of the store writes: money as in the store's country, texts and hours as the reader wants them. */
export function createFormats(db: Database, storeId: string, {locale, timezone}: Wishes) {
  const store = db.get<Store>('SELECT * FROM stores WHERE id = :storeId', {storeId})!;
  const country = getCountry(db, storeId);
  const timeZone = getTimeZone(db, storeId, timezone);
  const texts = getTexts(locale ?? country.locale);
  const date = (instant: number, formatStr = 'dd/MM/yyyy HH:mm') =>
    formatDate({date: toZonedTime(instant, timeZone), formatStr, locale: texts.language});

  return {
    store,
    /** Where the store is found. */
    storeLines: [[store.address, store.city].filter(Boolean).join(', '), store.phone ?? ''].filter(Boolean),
    /** The number under which it pays taxes, such as "NIT 900.123.456-7". */
    taxNumber: store.document && `${storeDocumentTypesMap.get(country.id)?.[0]?.name ?? ''} ${store.document}`.trim(),
    country,
    timeZone,
    texts,
    // The app has the minus after the sign of the currency, which looks like a slip on paper.
    money: (value: number) => (value < 0 ? '-' : '') + formatCurrency({country, value: Math.abs(value)}),
    quantity: (value: number) => formatNumber(country.locale, value, 4),
    date,
    /** The days of a range, such as "01 mar 2026 - 31 mar 2026". */
    period: ({startDate, endDate}: Range) =>
      [...new Set([startDate, endDate].map((instant) => date(instant, 'dd MMM yyyy')))].join(' - '),
  };
}

export type Formats = ReturnType<typeof createFormats>;

interface Store {
  name: string;
  document: string | null;
  phone: string | null;
  address: string | null;
  city: string | null;
  imageUrl: string | null;
}
