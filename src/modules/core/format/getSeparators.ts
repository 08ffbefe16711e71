import {formatNumber} from './formatNumber';

/**
 * The mark before the decimals and the one between thousands. Some countries write a blank between thousands,
 * but who types a mark there means the one that isn't for decimals.
 */
export function getSeparators(locale?: string) {
  try {
    if (formatNumber(locale, 0.5, 1).includes(',')) return {decimal: ',', thousand: '.'};
  } catch {}
  return {decimal: '.', thousand: ','};
}
