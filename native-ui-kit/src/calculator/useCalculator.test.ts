import {act, renderHook} from '@testing-library/react-native';
import {useCalculator} from './useCalculator';

const places = {
  Colombia: {decimalSeparator: ',', thousandSeparator: '.', hasCents: false},
  Chile: {decimalSeparator: ',', thousandSeparator: '.', hasCents: false},
  Brazil: {decimalSeparator: ',', thousandSeparator: '.', hasCents: true},
  Mexico: {decimalSeparator: '.', thousandSeparator: ',', hasCents: true},
};

interface Typing {
  /** "." is the key with the mark. */
  keys: string;
  prevNumber?: string;
  place?: keyof typeof places;
}

function press({keys, prevNumber, place = 'Brazil'}: Typing) {
  const reported: number[] = [];
  const {result} = renderHook(() =>
    useCalculator({prevNumber, ...places[place], handleValueChange: (value) => reported.push(value)}),
  );

  for (const key of keys.split(' ').filter(Boolean)) {
    const {methods} = result.current;
    act(() => {
      if (key === 'C') methods.btnClear();
      else if (key === 'del') methods.btnDelete();
      else if (key === '%') methods.btnPercentage();
      else if (key === '=') methods.calculate();
      else if ('+-*/'.includes(key)) methods.btnAction(key);
      else methods.generateNumber(key === '.' ? methods.decimalSeparator : key);
    });
  }
  const text = result.current.numberText;
  act(() => result.current.methods.calculate());
  return {text, value: reported.at(-1)};
}

it.each([
  {keys: '5 + + - 3', text: '5 + 3', value: 8},
  {keys: '000 7 000', text: '7000', value: 7000},
  {keys: '. 5 . 5', text: '0,55', value: 0.55},
  {keys: '5 . del . 5', text: '5,5', value: 5.5},
  {keys: '5 . C . 5', text: '0,5', value: 0.5},
  {keys: '5 + . 5', text: '5 + 0,5', value: 5.5},
  {keys: '5 + del del del + 1', text: '5 + 1', value: 6},
  {keys: '2 000 + 5 0 %', text: '2000 + 50/100', value: 2000.5},
  {keys: '5 + del del % 5', text: '5/100', value: 0.05},
  {keys: '5 0 % 5', text: '50/100', value: 0.5},
  {keys: '5 0 % del', text: '50', value: 50},
  {keys: '5 0 % * 8', text: '50/100 * 8', value: 4},
  {keys: '2 + 3 * 4 - 6 / 2', text: '2 + 3 * 4 - 6 / 2', value: 11},
  {keys: '0 . 1 + 0 . 2', text: '0,1 + 0,2', value: 0.3},
  {keys: '9 0 000 +', text: '90000 + ', value: 90_000},
  {keys: '5 / 0', text: '5 / 0', value: NaN},
  {keys: 'del', text: '0', value: 0},
  {keys: '', prevNumber: '1.234,5', text: '1.234,5', value: 1234.5},
])('makes $value of the keys $keys', ({text, value, ...typing}) => {
  expect(press(typing)).toEqual({text, value});
});

it.each([
  {keys: '9 0', text: '90'},
  {keys: '+ 9 0', text: '85000 + 90'},
  {keys: 'del 9', text: '85009'},
  {keys: '. 5', text: '85000,5'},
  {keys: '000', text: '85000000'},
  {keys: '7 + 2 = 3', text: '3'},
  {keys: '7 + 2 = + 3', text: '7 + 2 + 3'},
  {keys: '7 + = 3', text: '3'},
  {keys: '1 2 . 5 0 0 = del', text: '1250'},
  {keys: '1 2 . 5 0 del', text: '12,5'},
])('goes on from 85000 with the keys $keys to $text', ({keys, text}) => {
  expect(press({keys, prevNumber: '85000'}).text).toBe(text);
});

const everywhere = (value: number) => ({Colombia: value, Chile: value, Brazil: value, Mexico: value});
const byCents = (without: number, withCents: number) => ({
  Colombia: without,
  Chile: without,
  Brazil: withCents,
  Mexico: withCents,
});

it.each([
  {keys: '1 2 . 5 0 0', values: everywhere(12_500)},
  {keys: '1 2 . 5 0', values: everywhere(12.5)},
  {keys: '1 2 . 5 0 0 . 0 0', values: everywhere(12_500)},
  {keys: '1 2 . 5 0 0 del', values: byCents(1250, 12.5)},
  {keys: '1 2 . 5 0 0 del del del del 9', values: {Colombia: 19, Chile: 19}},
  {keys: '1 2 . 5 0 0 7 del', values: everywhere(12_500)},
  {keys: '1 . 2 5 0 . 000', values: everywhere(1_250_000)},
  {keys: '1 . 000 000', values: everywhere(1_000_000)},
  {keys: '0 . 1 2 5', values: everywhere(0.125)},
  {keys: '1 2 . 5 0 0 + 8 0 0 - 1 . 2 0 0', values: everywhere(12_100)},
  {keys: '1 2 . 5 0 0 *', values: everywhere(12_500)},
  // A price and a weight.
  {keys: '3 9 . 9 0 * 1 . 2 5 0', values: {Brazil: 49.875, Mexico: 49.875}},
  {keys: '1 . 2 5 0 * 3 9 . 9 0', values: {Brazil: 49.875, Mexico: 49.875}},
  {keys: '8 000 * 1 . 2 5 0', values: everywhere(10_000)},
  {keys: '1 . 2 5 0 * 8 000', values: everywhere(10_000)},
  {keys: '1 . 2 5 0 * 9 del 8 000', values: everywhere(10_000)},
  {keys: '1 . 2 5 7 del 0 * 8 000', values: everywhere(10_000)},
  {keys: '1 0 000 / 1 . 2 5 0', values: everywhere(8000)},
  {keys: '1 2 . 5 0 0 * 1 . 2 5 0', values: byCents(15_625, 15.625)},
  {keys: '1 . 2 5 0 * 1 2 . 5 0 0', values: byCents(15_625, 15.625)},
  {keys: '1 . 2 5 0 . 000 * 1 . 5 0 0', values: everywhere(1_875_000)},
  {keys: '1 . 5 0 0 * 1 . 2 5 0 . 000', values: everywhere(1_875_000)},
  // A price and a number of pieces.
  {keys: '1 2 . 5 0 0 * 3', values: byCents(37_500, 37.5)},
  {keys: '3 * 1 2 . 5 0 0', values: byCents(37_500, 37.5)},
  {keys: '1 2 0 * 2 . 5 0 0', values: byCents(300_000, 300)},
  {keys: '9 9 0 * 1 . 2 5 0', values: everywhere(1237.5)},
  // A share of an amount.
  {keys: '1 2 . 5 0 0 / 4', values: everywhere(3125)},
  {keys: '2 . 5 0 0 - 2 . 5 0 0 * 1 0 %', values: everywhere(2250)},
  {keys: '1 . 2 5 0 / 2 * 8 000', values: everywhere(5000)},
  {keys: '1 . 000 + 3 * 1 2 . 5 0 0', values: byCents(38_500, 1037.5)},
])('reads the marks of $keys by the money of the country', ({keys, values}) => {
  const read = Object.keys(values).map((place) => [place, press({keys, place: place as keyof typeof places}).value]);
  expect(Object.fromEntries(read)).toEqual(values);
});

it.each([
  {place: 'Colombia' as const, keys: '3 * 1 2 . 5 0 0', text: '3 * 12500'},
  {place: 'Colombia' as const, keys: '1 . 2 5 0 * 8 000', text: '1,250 * 8000'},
  {place: 'Mexico' as const, keys: '3 * 1 2 . 5 0 0', text: '3 * 12.500'},
])('shows in $place what $keys is read as', ({text, ...typing}) => {
  expect(press(typing).text).toBe(text);
});
