import {isWholePhone, splitPhone} from './phoneNumbers';

it.each([
  {text: '300 123-4567', split: {phoneCode: undefined, numberPhone: '3001234567'}},
  {text: '+57 300 123 4567', split: {phoneCode: '+57', numberPhone: '3001234567'}},
  {text: '+55 (11) 98765-4321', split: {phoneCode: '+55', numberPhone: '11987654321'}},
  {text: '+999 123', split: {phoneCode: undefined, numberPhone: '+999123'}},
])('reads $text as $split', ({text, split}) => expect(splitPhone(text)).toEqual(split));

it.each([
  {phoneCode: '+57', numberPhone: '3001234567', isWhole: true},
  {phoneCode: '+57', numberPhone: '300123456', isWhole: false},
  {phoneCode: '+57', numberPhone: '+999123456', isWhole: false},
  // Two countries share this code, and only one of them has numbers of this length.
  {phoneCode: '+1', numberPhone: '80912345678', isWhole: true},
])('takes $phoneCode $numberPhone for a whole number: $isWhole', ({phoneCode, numberPhone, isWhole}) =>
  expect(isWholePhone(phoneCode, numberPhone)).toBe(isWhole),
);
