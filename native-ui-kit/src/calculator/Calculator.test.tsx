import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {ThemeProvider} from '../theme/ThemeProvider';
import {Calculator} from './Calculator';
import {useCalculator} from './useCalculator';

function AmountField() {
  const [value, setValue] = useState(0);
  const {numberText, methods} = useCalculator({
    decimalSeparator: ',',
    thousandSeparator: '.',
    handleValueChange: setValue,
  });
  return <Calculator methods={methods} numberText={numberText} result={value} inputLabel="Valor" />;
}

it.each([
  {keys: ['5', '0', '.', '5', '+', '1', 'Enter'], amount: '$ 51,5'},
  {keys: ['7', '8', 'Backspace', '*', '3', '='], amount: '$ 21'},
  {keys: ['7', 'Delete', '4', 'Enter'], amount: '$ 4'},
  {keys: ['Enter', 'Backspace', 'a'], amount: '$ 0'},
])('makes $amount of the keys $keys typed on the closed field', ({keys, amount}) => {
  render(<AmountField />, {wrapper: ThemeProvider});
  for (const key of keys) {
    fireEvent(screen.getByTestId('calculator'), 'keyDown', {nativeEvent: {key}, preventDefault: () => {}});
  }
  expect(screen.getByRole('button', {name: `Valor ${amount}`, expanded: false})).toBeTruthy();
});
