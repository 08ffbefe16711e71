import {roundMoney} from './roundMoney';

const numberFormats = new Map<string, Intl.NumberFormat>();

/** Writes a number as people of the locale do, without trailing zeros. Throws for an unknown locale. */
export function formatNumber(locale: string | undefined, value: number, maximumFractionDigits: number) {
  const key = `${locale} ${maximumFractionDigits}`;
  // Making a number format is slow, and lists write hundreds of amounts.
  const numberFormat = numberFormats.get(key) ?? new Intl.NumberFormat(locale, {maximumFractionDigits});
  numberFormats.set(key, numberFormat);

  // iPhones would round halves to the even digit. Adding 0 keeps "-0" from being written.
  return numberFormat.format(roundMoney(value, maximumFractionDigits) + 0);
}
