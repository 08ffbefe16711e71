import {getCountries} from '@/modules/core/country/getCountries';

/** Tells the dial code of a number such as "+57 300 123 4567" from its digits; a number without a "+" has none. */
export function splitPhone(text: string) {
  const phone = text.replace(/[^\d+]/g, '');
  const phoneCode = getCountries().find(({code}) => phone.startsWith(code))?.code;
  return {phoneCode, numberPhone: phone.slice(phoneCode?.length).replace(/\D/g, '')};
}
