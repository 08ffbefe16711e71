import {act, renderHook} from '@testing-library/react-native';
import {useState} from 'react';
import {COUNTRIES, COUNTRIES_V2} from '@/modules/core/tables/countries';
import {useCurrencyFormatInput} from './useCurrencyFormatInput';

let mockCountryId: number;
jest.mock('@/modules/core/session/SessionContext', () => ({
  useStartingSession: () => ({store: {countryId: mockCountryId}}),
}));

type Options = Partial<Parameters<typeof useCurrencyFormatInput>[0]>;

/** A field of a form, used as people do. */
function openField(start: number | undefined, countryId: number = COUNTRIES.COLOMBIA, options: Options = {}) {
  mockCountryId = countryId;
  const {result} = renderHook(() => {
    const [value, setValue] = useState(start);
    const number = value ?? NaN;
    const input = useCurrencyFormatInput({
      value: number,
      externalValue: number,
      onChange: (text) => setValue(text === undefined ? undefined : Number(text)),
      ...options,
    });
    return {value, setValue, input};
  });
  const field = {
    focus: () => act(() => result.current.input.onFocus()),
    type: (text: string) => act(() => result.current.input.onChange(text)),
    blur: () => act(() => result.current.input.onBlur()),
    setFromOutside: (value?: number) => act(() => result.current.setValue(value)),
    get shows() {
      return [result.current.input.formattedValue.replace(/\s/g, ' '), result.current.value];
    },
  };
  return field;
}

it.each([
  {countryId: COUNTRIES.COLOMBIA, typed: '12345,5', value: 12345.5, shown: '$ 12.345,5'},
  {countryId: COUNTRIES.COLOMBIA, typed: '20.000', value: 20_000, shown: '$ 20.000'},
  {countryId: COUNTRIES.CHILE, typed: '20,000', value: 20_000, shown: '$ 20.000'},
  {countryId: COUNTRIES.BRASIL, typed: '12345,5', value: 12345.5, shown: 'R$ 12.345,5'},
  {countryId: COUNTRIES.MÉXICO, typed: '12345.5', value: 12345.5, shown: '$ 12,345.5'},
  {countryId: COUNTRIES.COSTA_RICA, typed: '12345,5', value: 12345.5, shown: '₡ 12 345,5'},
  {countryId: COUNTRIES.COLOMBIA, typed: '-25000', value: -25_000, shown: '$ -25.000'},
  {countryId: COUNTRIES.COLOMBIA, typed: '12,', value: 12, shown: '12,'},
  {countryId: COUNTRIES.COLOMBIA, typed: '1,23456', value: 1.23456, shown: '$ 1,2346'},
  {countryId: COUNTRIES.COLOMBIA, typed: '5-5', value: 5, shown: '5-5'},
  {countryId: COUNTRIES.COLOMBIA, typed: '$', value: undefined, shown: ''},
])('shows "$typed" as "$shown" once the field is left', ({countryId, typed, value, shown}) => {
  const field = openField(undefined, countryId);
  field.focus();
  for (let end = 1; end <= typed.length; end++) field.type(typed.slice(0, end));
  expect(field.shows[0]).toBe(typed);
  field.blur();
  expect(field.shows).toEqual([shown, value]);
});

it.each(COUNTRIES_V2.map(({id, name}) => ({id, name})))('changes no value by being looked at in $name', ({id}) => {
  for (const value of [0, 0.125, 1.234, 12345.5, 1234567.891, -1000, 1.23456789]) {
    const field = openField(value, id);
    const [shown] = field.shows;
    field.focus();
    field.blur();
    expect(field.shows).toEqual([shown, value]);
  }
});

it('goes on from the decimals that it shows', () => {
  const field = openField(12.34);
  field.focus();
  expect(field.shows).toEqual(['12.34', 12.34]);
  field.type('12.345');
  expect(field.shows).toEqual(['12.345', 12.345]);
  field.type('112.345');
  expect(field.shows).toEqual(['112.345', 112.345]);
  field.type('1.000');
  expect(field.shows).toEqual(['1.000', 1000]);
  field.blur();
  expect(field.shows).toEqual(['$ 1.000', 1000]);
});

it('keeps the last value while there are too many decimals', () => {
  const field = openField(undefined, COUNTRIES.COLOMBIA, {numberOfDecimals: 2, showCurrency: false});
  field.focus();
  field.type('1,25');
  field.type('1,259');
  expect(field.shows).toEqual(['1,259', 1.25]);
  field.blur();
  expect(field.shows).toEqual(['1,26', 1.259]);
});

it('reads at once what is pasted over an old price, and decimals of quantities where money has none', () => {
  const price = openField(5, COUNTRIES.MÉXICO);
  price.focus();
  price.type('25.500000');
  expect(price.shows).toEqual(['25.500000', 25.5]);

  const brazilianPrice = openField(1.2, COUNTRIES.BRASIL);
  brazilianPrice.focus();
  brazilianPrice.type('1.200');
  expect(brazilianPrice.shows).toEqual(['1.200', 1200]);

  const stock = openField(5, COUNTRIES.COLOMBIA, {showCurrency: false});
  stock.focus();
  stock.type('1,250');
  expect(stock.shows).toEqual(['1,250', 1.25]);
});

it('takes no minus sign where none is allowed, and can be emptied', () => {
  const field = openField(5, COUNTRIES.COLOMBIA, {allowNegative: false});
  field.focus();
  field.type('-5');
  expect(field.shows).toEqual(['5', 5]);
  field.type('');
  expect(field.shows).toEqual(['', undefined]);
  field.blur();
  expect(field.shows).toEqual(['', undefined]);
  field.setFromOutside(0);
  expect(field.shows).toEqual(['$ 0', 0]);
  field.setFromOutside(undefined);
  expect(field.shows).toEqual(['', undefined]);
});
