/*
 * Checks `format` against a table of values, options and expected texts. Rows worth knowing:
 * -0.004 keeps its minus after rounding to zero, and 1.005 gives "1,00" because its binary value
 * lies just below 1.005.
 */
import {format} from './format';

// `as const` keeps codes such as 'COP' as literal types, which the options require.
it.each([
  {value: 1234567.891, options: {precision: 2}, text: '1.234.567,89'},
  {value: -15, options: {suffix: '%'}, text: '-15%'},
  {value: -1234.5, options: {countryCode: 'COP', precision: 2}, text: '$-1.234,50'},
  {value: -1234.5, options: {countryCode: 'COP', precision: 2, signPosition: 'beforePrefix'}, text: '-$1.234,50'},
  {value: 1000, options: {countryCode: 'BRL', showPositiveSign: true}, text: 'R$+1.000'},
  {value: 1000, options: {countryCode: 'EUR', prefix: 'X'}, text: '€1.000'},
  {value: -0.004, options: {precision: 2}, text: '-0,00'},
  {value: 999.5, options: {}, text: '1.000'},
  {value: 1.005, options: {precision: 2}, text: '1,00'},
  {value: 1234, options: {delimiter: ',', separator: '.'}, text: '1,234'},
  {value: -5, options: {ignoreNegative: true, showPositiveSign: true}, text: '+5'},
] as const)('writes $value with $options as $text', ({value, options, text}) => {
  expect(format(value, options)).toBe(text);
});
