import type {Country} from '@/modules/core/tables/countries';

export type MoneyCountry = Partial<Pick<Country, 'locale' | 'currency'>>;

/** Phones know no short signs, and these are longer there: "USD", "RD$", "Gs.", "EUR", "AOA". */
const SHORT_SIGNS: Record<string, string> = {USD: '$', DOP: '$', PYG: '₲', EUR: '€', AOA: 'Kz'};

const symbols = new Map<string, string>();

/** The short sign of the country's money, as "$" or "R$". Throws for an unknown locale or currency. */
export function getCurrencySymbol({locale, currency = ''}: MoneyCountry) {
  if (SHORT_SIGNS[currency]) return SHORT_SIGNS[currency];

  const key = `${locale} ${currency}`;
  // Phones with iOS can't split an amount into its parts, but a 0 is easily taken away.
  const symbol = symbols.get(key) ?? writeZero(locale, currency).replace(/[\d\s]/g, '');
  symbols.set(key, symbol);
  return symbol;
}

const writeZero = (locale?: string, currency?: string) =>
  new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    currencyDisplay: 'narrowSymbol',
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  }).format(0);
