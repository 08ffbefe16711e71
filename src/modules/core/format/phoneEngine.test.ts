import {formatCurrency as formatWalletCurrency} from '@/legacy-microfrontends/Wallet/utils/formatCurrency';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import {formatCurrency} from './formatCurrency';

const {NumberFormat} = Intl;

// The engine of phones knows no narrow symbols, and on iPhones it rounds halves to the even digit.
const createFormat = (locale?: Intl.LocalesArgument, options: Intl.NumberFormatOptions = {}) =>
  new NumberFormat(locale, {...options, currencyDisplay: 'symbol', roundingMode: 'halfEven'});

beforeAll(() => void jest.spyOn(Intl, 'NumberFormat').mockImplementation(createFormat));
afterAll(() => jest.restoreAllMocks());

it('writes the sign of the money as short as browsers do', () => {
  const signs = COUNTRIES_V2.map(({name, locale, currency}) => {
    const parts = new NumberFormat(locale, {style: 'currency', currency, currencyDisplay: 'narrowSymbol'});
    return [name, parts.formatToParts(0).find(({type}) => type === 'currency')?.value];
  });
  const written = COUNTRIES_V2.map((country) => [country.name, formatCurrency({country, value: 0}).slice(0, -1)]);
  expect(written).toEqual(signs);
});

it.each([
  {value: 0.125, text: '$0,13'},
  {value: -0.125, text: '$-0,13'},
  {value: 1000.005, text: '$1.000,01'},
])('rounds the half of $value away from zero', ({value, text}) => {
  const colombia = COUNTRIES_V2.find(({name}) => name === 'Colombia');
  expect(formatCurrency({country: colombia, value})).toBe(text);
});

it('rounds halves away from zero in the wallet too', () => {
  expect(formatWalletCurrency(1234.5, {decimals: 0, whitespace: false})).toBe('$1.235');
  expect(formatWalletCurrency(2.5, {decimals: 0, whitespace: false})).toBe('$3');
});
