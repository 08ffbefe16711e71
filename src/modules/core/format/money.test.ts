import {renderHook} from '@testing-library/react-native';
import {COUNTRIES, COUNTRIES_V2} from '@/modules/core/tables/countries';
import {remoteConfig} from '@/platform/remoteConfig';
import {formatCurrency} from './formatCurrency';
import {roundMoney} from './roundMoney';
import {useFormatCurrency} from './useFormatCurrency';
import {useFormatQuantity} from './useFormatQuantity';

let mockStore: {countryId: number} | null;
jest.mock('@/modules/core/session/SessionContext', () => ({useStartingSession: () => ({store: mockStore})}));
jest.mock('@/modules/core/country/GlobalContext', () => ({
  useGlobalContext: () => ({country: {locale: 'es-CO', currency: 'EUR'}}),
}));

const country = (name: string) => COUNTRIES_V2.find((candidate) => candidate.name === name);

it.each([
  {value: 1234567.5, where: 'Colombia', text: '$1.234.567,5'},
  {value: 1234567.456, where: 'Colombia', text: '$1.234.567,46'},
  {value: -25000, where: 'Colombia', text: '$-25.000'},
  {value: 1234567.5, where: 'Brasil', text: 'R$1.234.567,5'},
  {value: 1234567.5, where: 'México', text: '$1,234,567.5'},
  {value: 1234567.5, where: 'Venezuela', text: '$1.234.567,5'},
  {value: 8.5, where: 'España', text: '€8,5'},
  {value: '15', where: 'Colombia', text: '$15'},
  {value: null, where: 'Colombia', text: '$0'},
  {value: -0, where: 'Colombia', text: '$0'},
  {value: undefined, where: 'Colombia', text: '$NaN'},
  {value: 1234.5, where: 'nowhere', text: '1234.5'},
])('writes $value in $where as $text', ({value, where, text}) => {
  expect(formatCurrency({country: country(where), value})).toBe(text);
});

it('writes an amount plainly for a locale or a currency that nobody knows', () => {
  expect(formatCurrency({country: {locale: 'es-CO', currency: '??'}, value: 5})).toBe('5');
  expect(formatCurrency({country: {locale: 'not a locale', currency: 'COP'}, value: 5})).toBe('5');
});

it.each([
  {amount: 8.2 - 0.2, rounded: 8},
  {amount: 18.5907, rounded: 18.59},
  {amount: 2.025, rounded: 2.03},
  {amount: 1.005, rounded: 1.01},
  {amount: -2.025, rounded: -2.03},
  {amount: 0.004, rounded: 0},
  {amount: 1_300_000.005, rounded: 1_300_000.01},
  {amount: 999_999_999_999.99, rounded: 999_999_999_999.99},
])('rounds $amount to $rounded, as it is shown', ({amount, rounded}) => {
  expect(roundMoney(amount)).toBe(rounded);
  expect(formatCurrency({country: country('Colombia'), value: amount})).toBe(
    formatCurrency({country: country('Colombia'), value: rounded}),
  );
});

it.each([
  {store: {countryId: COUNTRIES.BRASIL}, text: 'R$8,5'},
  {store: {countryId: COUNTRIES.PERÚ}, text: 'S/8.5'},
  {store: null, text: '€8,5'},
])('writes the money of the store $store, also where the app is no longer offered', ({store, text}) => {
  const countries = COUNTRIES_V2.map((offered) => ({...offered, enable: offered.id === COUNTRIES.PERÚ}));
  jest.spyOn(remoteConfig, 'getText').mockReturnValue(JSON.stringify(countries));
  mockStore = store;
  expect(renderHook(() => useFormatCurrency()).result.current.formatCurrency(8.5)).toBe(text);
});

it.each([
  {locale: 'es-CO', text: '1.250,5'},
  {locale: 'es_CO', text: '1250.5'},
])('writes a quantity for the locale $locale, also one that nobody knows', ({locale, text}) => {
  const countries = COUNTRIES_V2.map((listed) => ({...listed, locale}));
  jest.spyOn(remoteConfig, 'getText').mockReturnValue(JSON.stringify(countries));
  mockStore = {countryId: COUNTRIES.COLOMBIA};
  expect(renderHook(() => useFormatQuantity()).result.current.formatQuantity(1250.5)).toBe(text);
});
