/*
 * Runs three phone helpers over tables of examples, against the countries that getCountries
 * offers. The lengths expected here therefore depend on the country table.
 */
import {hasTooManyDigits, isWholePhone, splitPhone} from './phoneNumbers';

// No listed code begins "+999", so the last row keeps its "+" and has no phoneCode.
it.each([
  {text: '300 123-4567', split: {phoneCode: undefined, numberPhone: '3001234567'}},
  {text: '+57 300 123 4567', split: {phoneCode: '+57', numberPhone: '3001234567'}},
  {text: '+55 (11) 98765-4321', split: {phoneCode: '+55', numberPhone: '11987654321'}},
  {text: '+999 123', split: {phoneCode: undefined, numberPhone: '+999123'}},
])('reads $text as $split', ({text, split}) => expect(splitPhone(text)).toEqual(split));

// A prefix goes only if the rest has a listed length: "0991234567" loses its 0 because nine digits
// fit, while "559912345678" stays whole because ten don't. At most one prefix is cut, so
// "5555991234567" keeps its second 55.
it.each([
  {own: '+57', text: '573009998877', phone: '3009998877'},
  {own: '+593', text: '099 123 4567', phone: '991234567'},
  // With a digit too many; "55" is Brazil's dial code and one of its areas.
  {own: '+57', text: '300 123 45678', phone: '30012345678'},
  {own: '+52', text: '52 1 55 1234 5678', phone: '5215512345678'},
  {own: '+55', text: '(55) 99123-45678', phone: '559912345678'},
  {own: '+55', text: '55 55 99123-4567', phone: '55991234567'},
])('reads $text as $phone where $own is chosen', ({own, text, phone}) =>
  expect(splitPhone(text, own).numberPhone).toBe(phone),
);

// A "+" fails the digits-only test whatever the length.
it.each([
  {phoneCode: '+57', numberPhone: '3001234567', isWhole: true},
  {phoneCode: '+57', numberPhone: '300123456', isWhole: false},
  {phoneCode: '+57', numberPhone: '+999123456', isWhole: false},
  // Two countries share this code, and only one of them has numbers of this length.
  {phoneCode: '+1', numberPhone: '80912345678', isWhole: true},
])('takes $phoneCode $numberPhone for a whole number: $isWhole', ({phoneCode, numberPhone, isWhole}) =>
  expect(isWholePhone(phoneCode, numberPhone)).toBe(isWhole),
);

// Without a known code there is no longest length to compare with, so nothing counts as too long.
it.each([
  {phoneCode: '+57', phone: '30012345678', isTooLong: true},
  {phoneCode: '+55', phone: '1134567890', isTooLong: false},
  // As the phone's own contacts have them.
  {phoneCode: '+57', phone: '+573001234567', isTooLong: false},
  {phoneCode: undefined, phone: '30012345678', isTooLong: false},
])('finds digits too many in $phoneCode $phone: $isTooLong', ({phoneCode, phone, isTooLong}) =>
  expect(hasTooManyDigits(phoneCode, phone)).toBe(isTooLong),
);
