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
function isGrouped(text: string, thousand: string) {
  const groups = /^-?[1-9]\d*([.,])\d{3}(\1\d{3})*$/.exec(text);
  if (groups) return groups[1] === thousand || groups[2] !== undefined;
  // A zero typed after "1.000" leaves the mark one place too far to the left.
  return /^-?[1-9]\d*[.,]\d+000$/.test(text);
}

/**
 * Reads an amount as people type it, with either mark before the decimals: "1.234,56", "1,234.56", "12,5".
 * An empty text is 0; what is no number gives undefined.
 */
export function readMoney(typed: string, locale?: string) {
  const text = cleanDuplicateSeparators(removeCurrencySymbols(typed));
  const lastMark = isGrouped(text, getSeparators(locale).thousand) ? -1 : text.search(/[.,]\d*$/);
  const integers = lastMark < 0 ? text : text.slice(0, lastMark);
  const decimals = lastMark < 0 ? '' : text.slice(lastMark + 1);

  const number = Number(`${integers.replace(/[.,]/g, '')}${decimals && `.${decimals}`}`);
  return Number.isNaN(number) ? undefined : number;
}
