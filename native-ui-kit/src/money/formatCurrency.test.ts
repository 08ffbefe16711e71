/*
 * Checks `formatCurrency` with ordinary amounts and with edge cases: leftovers of floating-point
 * arithmetic, negative zero, NaN, an unknown currency code and a number that JavaScript would
 * print with an exponent.
 */
import {formatCurrency} from './formatCurrency';

// Rows without `currency` or `precision` pass undefined, so the function's defaults apply.
it.each([
  {amount: 1234567, text: '$ 1.234.567'},
  {amount: 1500.5, text: '$ 1.500'},
  {amount: -1500.756, currency: 'BRL', precision: 2, text: '-R$ 1.500,75'},
  {amount: 1500.5, currency: 'USD', precision: 2, text: '$ 1.500,5'},
  {amount: 999.999, currency: 'EUR', precision: 2, text: '€ 999,99'},
  {amount: 0.05, precision: 2, text: '$ 0,05'},
  {amount: 1200, currency: 'AOA', precision: 2, text: 'Kz 1.200'},
  {amount: 1234, currency: 'XYZ', text: '$ 1.234'},
  {amount: -0, text: '$ 0'},
  {amount: 8.2 - 0.2, precision: 2, text: '$ 8'},
  {amount: 0.1 + 0.2 - 0.3, precision: 2, text: '$ 0'},
  {amount: 0.0000001, precision: 8, text: '$ 0,0000001'},
  {amount: 1e21, text: '$ 1.000.000.000.000.000.000.000'},
  {amount: NaN, text: '$ 0'},
])('writes $amount $currency as $text', ({amount, currency, precision, text}) => {
  expect(formatCurrency(amount, currency, precision)).toBe(text);
});
