import type {Country} from '@/modules/core/tables/countries';
import {getSeparators} from './getSeparators';

/** Leaves digits, marks and minus signs. The point of a symbol such as "B/." goes with it, that of ".5" stays. */
export const removeCurrencySymbols = (text: string) =>
  text
    .replace(/[a-z/]\./gi, '')
    .replace(/[^\d.,-]/g, '')
    .replace(/-+$/, '');

const cleanDuplicateSeparators = (text: string) =>
  text
    .replace(/\.{2,}/g, '.')
    .replace(/,{2,}/g, ',')
    .replace(/[.,]\./g, '.')
    .replace(/\.[.,]/g, '.');

/** Whether every mark stands between thousands, as in "1.000" where the point does so, or "1,000,000" anywhere. */
function isGrouped(text: string, thousand: string, hasCents: boolean) {
  const groups = /^-?[1-9]\d*([.,])\d{3}(\1\d{3})*$/.exec(text);
  if (groups) return groups[1] === thousand || groups[2] !== undefined || !hasCents;
  // Zeros typed after "1.000" leave the mark too far to the left. Other marks before so many stand before decimals, as
  // in the "25,500000" or "1250.0000" of an invoice.
  return /^-?[1-9]\d{0,2}([.,])(\d{3}\1)*\d+000$/.exec(text)?.[1] === thousand;
}

type MoneyMarks = Partial<Pick<Country, 'locale' | 'decimals'>>;

/**
 * Reads an amount as people type it, with either mark before the decimals: "1.234,56", "1,234.56", "12,5".
 * Where money has no cents, "12,500" is as much as "12.500". An empty text is 0; what is no number gives undefined.
 */
export function readMoney(typed: string, {locale, decimals: hasCents = true}: MoneyMarks) {
  const {thousand} = getSeparators(locale);
  const text = cleanDuplicateSeparators(removeCurrencySymbols(typed));
  const lastMark = isGrouped(text, thousand, hasCents) ? -1 : text.search(/[.,]\d*$/);
  const integers = lastMark < 0 ? text : text.slice(0, lastMark);
  const fraction = lastMark < 0 ? '' : text.slice(lastMark + 1);

  const number = Number(`${integers.replace(/[.,]/g, '')}${fraction && `.${fraction}`}`);
  return Number.isNaN(number) ? undefined : number;
}
