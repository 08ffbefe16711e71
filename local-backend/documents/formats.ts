import {toZonedTime} from 'date-fns-tz';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {formatDate} from '@/modules/core/format/formatDate';
import {formatNumber} from '@/modules/core/format/formatNumber';
import {COUNTRIES, COUNTRIES_V2} from '@/modules/core/tables/countries';
import {isTimeZone, type Range} from '../books/calendar';
import type {Database} from '../data/database';
import {getTexts} from './texts';

interface Wishes {
  locale?: string;
  timezone?: string;
}

/** How a document of the store writes: money as in the store's country, texts and hours as the reader wants them. */
export function createFormats(db: Database, storeId: string, {locale, timezone}: Wishes) {
  const store = db.get<Store>('SELECT * FROM stores WHERE id = :storeId', {storeId})!;
  const findCountry = (id: number) => COUNTRIES_V2.find((country) => country.id === id);
  const country = findCountry(store.countryId) ?? findCountry(COUNTRIES.COLOMBIA)!;
  // Some devices name their zone in a way of their own.
  const timeZone = timezone && isTimeZone(timezone) ? timezone : country.timeZone;
  const texts = getTexts(locale ?? country.locale);
  const date = (instant: number, formatStr = 'dd/MM/yyyy HH:mm') =>
    formatDate({date: toZonedTime(instant, timeZone), formatStr, locale: texts.language});

  return {
    store,
    country,
    timeZone,
    texts,
    money: (value: number) => formatCurrency({country, value}),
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
  phone: string | null;
  address: string | null;
  city: string | null;
  imageUrl: string | null;
  countryId: number;
}
