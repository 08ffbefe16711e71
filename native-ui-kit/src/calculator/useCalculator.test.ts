import {act, renderHook} from '@testing-library/react-native';
import {useCalculator} from './useCalculator';

/** Presses keys as the app's forms set the calculator up: "," for decimals, "." for thousands. */
function press(keys: string, prevNumber?: string) {
  const reported: number[] = [];
  const {result} = renderHook(() =>
    useCalculator({
      prevNumber,
      decimalSeparator: ',',
      thousandSeparator: '.',
      handleValueChange: (value) => reported.push(value),
    }),
  );

  for (const key of keys.split(' ').filter(Boolean)) {
    const {methods} = result.current;
    act(() => {
      if (key === 'C') methods.btnClear();
      else if (key === 'del') methods.btnDelete();
      else if (key === '%') methods.btnPercentage();
      else if ('+-*/'.includes(key)) methods.btnAction(key);
      else methods.generateNumber(key);
    });
  }
  const text = result.current.numberText;
  act(() => result.current.methods.calculate());
  return {text, value: reported.at(-1)};
}

it.each([
  {keys: '5 + + - 3', text: '5 + 3', value: 8},
  {keys: '000 7 000', text: '7000', value: 7000},
  {keys: ', 5 , 5', text: '0,55', value: 0.55},
  {keys: '5 , del , 5', text: '5,5', value: 5.5},
  {keys: '5 , C , 5', text: '0,5', value: 0.5},
  {keys: '5 + del del del + 1', text: '5 + 1', value: 6},
  {keys: '2 000 + 5 0 %', text: '2000 + 50/100', value: 2000.5},
  {keys: '5 + del del % 5', text: '5/100', value: 0.05},
  {keys: '5 0 % 5', text: '50/100', value: 0.5},
  {keys: '5 0 % del', text: '50', value: 50},
  {keys: '5 0 % * 8', text: '50/100 * 8', value: 4},
  {keys: '2 + 3 * 4 - 6 / 2', text: '2 + 3 * 4 - 6 / 2', value: 11},
  {keys: '0 , 1 + 0 , 2', text: '0,1 + 0,2', value: 0.3},
  {keys: '5 +', text: '5 + ', value: NaN},
  {keys: '5 / 0', text: '5 / 0', value: NaN},
  {keys: 'del', text: '0', value: 0},
  {keys: '', prevNumber: '1.234,5', text: '1.234,5', value: 1234.5},
])('makes $value of the keys $keys', ({keys, prevNumber, text, value}) => {
  expect(press(keys, prevNumber)).toEqual({text, value});
});
