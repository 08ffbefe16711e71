import {getCountries} from './getCountries';

const findLengths = (phoneCode: string | undefined) =>
  getCountries().flatMap(({code, digits = []}) => (code === phoneCode ? digits : []));

/**
 * Tells the dial code of a number such as "+57 300 123 4567" from its digits. A number without a "+" has none, and
 * one from where the app isn't on offer keeps its "+", so that nobody takes it for a number of this country. In a field
 * with a dial code of its own, that code is also known without its "+". Nothing else is cut: a number that is too long
 * would become somebody else's.
 */
export function splitPhone(text: string, ownCode = '') {
  const phone = text.replace(/[^\d+]/g, '').replace(/(?!^)\+/g, '');
  const phoneCode = getCountries().find(({code}) => phone.startsWith(code))?.code;
  if (phoneCode) return {phoneCode, numberPhone: phone.slice(phoneCode.length)};

  // The 0 is only dialled within a country. In Brazil "55" is an area too, so the length must fit.
  const lengths = findLengths(ownCode);
  const prefix = [ownCode.slice(1), '0'].find(
    (start) => phone.startsWith(start) && lengths.includes(phone.length - start.length),
  );
  return {phoneCode, numberPhone: phone.slice(prefix?.length)};
}

/** Whether no country with that dial code has numbers of so many digits. Shorter ones may be of a landline. */
export function hasTooManyDigits(phoneCode: string | undefined, numberPhone: string) {
  const lengths = findLengths(phoneCode);
  return /^\d+$/.test(numberPhone) && lengths.length > 0 && numberPhone.length > Math.max(...lengths);
}

/** Whether a number without its dial code is as long as those of a country with that code. */
export function isWholePhone(phoneCode: string | undefined, numberPhone: string) {
  const lengths = findLengths(phoneCode);
  return /^\d+$/.test(numberPhone) && (lengths.length === 0 || lengths.includes(numberPhone.length));
}
