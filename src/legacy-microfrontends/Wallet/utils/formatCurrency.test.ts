import {formatCurrency} from './formatCurrency';

it.each([
  {value: 1234.5, text: '$\u00a01.234,50'},
  {value: '1500', options: {decimals: 0}, text: '$\u00a01.500'},
  {value: 1234.5, options: {decimals: 0}, text: '$\u00a01.235'},
  {value: -5000, options: {whitespace: false}, text: '-$5.000,00'},
  {value: -0, options: {whitespace: false}, text: '$0,00'},
  {value: Number.NaN, text: ''},
  {value: undefined, text: ''},
  {value: 'mucho', text: ''},
])('writes $value as "$text"', ({value, options, text}) => {
  expect(formatCurrency(value, options)).toBe(text);
});
