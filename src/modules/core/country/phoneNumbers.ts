import {getCountries} from './getCountries';

/**
 * Tells the dial code of a number such as "+57 300 123 4567" from its digits. A number without a "+" has none, and
 * one from where the app isn't on offer keeps its "+", so that nobody takes it for a number of this country.
 */
export function splitPhone(text: string) {
  const phone = text.replace(/[^\d+]/g, '').replace(/(?!^)\+/g, '');
  const phoneCode = getCountries().find(({code}) => phone.startsWith(code))?.code;
  return {phoneCode, numberPhone: phone.slice(phoneCode?.length)};
}

/** Whether a number without its dial code is as long as those of a country with that code. */
export function isWholePhone(phoneCode: string | undefined, numberPhone: string) {
  const countries = getCountries().filter(({code}) => code === phoneCode);
  const lengths = countries.flatMap(({digits = []}) => digits);
  return /^\d+$/.test(numberPhone) && (lengths.length === 0 || lengths.includes(numberPhone.length));
}
