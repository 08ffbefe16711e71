/*
 * Checks the bytes that `encodeText` gives for each code page, with its fallbacks to a similar
 * sign, a plain letter or "?", and the commands that `writeBill` puts around a text.
 */
import {encodeText} from './codePages';
import {writeBill} from './writeBill';

it.each([
  {codePage: 'CP437', text: 'Ññ¡¿é', bytes: [0xa5, 0xa4, 0xad, 0xa8, 0x82]},
  {codePage: 'CP437', text: 'ÁÍÓÚãõ₡', bytes: [...'AIOUao'].map((letter) => letter.charCodeAt(0)).concat(0x9b)},
  {codePage: 'CP860', text: 'ÃãÇçÕõÁÓ', bytes: [0x8e, 0x84, 0x80, 0x87, 0x99, 0x94, 0x86, 0x9f]},
  {codePage: 'ISO-8859-1', text: 'Áñ', bytes: [0xc1, 0xf1]},
  {codePage: 'CP437', text: '1\u00a0234 “a” 中', bytes: [...'1 234 "a" ?'].map((letter) => letter.charCodeAt(0))},
] as const)('writes $text in $codePage', ({codePage, text, bytes}) => {
  expect(encodeText(text, codePage)).toEqual(bytes);
});

it('starts afresh, chooses the letters and cuts the paper', () => {
  const bill = [...writeBill('ã', 'CP860')];
  // Reset, single bytes and page 3 come before the text. Counted from 0, "ã" is number 4 in CP860,
  // so it becomes 128 + 4 = 0x84.
  expect(bill.slice(0, 8)).toEqual([0x1b, 0x40, 0x1c, 0x2e, 0x1b, 0x74, 3, 0x84]);
  expect(bill.slice(-3)).toEqual([0x1d, 0x56, 1]);
});
