import '@/modules/core/language/addSignedInTexts';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {useState} from 'react';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {AmountCalculator} from './AmountCalculator';

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

const country = {locale: 'es-CO', currency: 'COP'};

function Form({amount, stored}: {amount?: number; stored?: number}) {
  const [value, setValue] = useState(amount);
  const change = (next: number) => {
    onChange(next);
    setValue(next);
  };

  return (
    <GlobalContext value={{country} as GlobalContextValue}>
      <ThemeProvider>
        <AmountCalculator label="Valor" resultLabel="Total" value={value} defaultValue={stored} onChange={change} />
        <AmountCalculator label="Igual" resultLabel="Total" value={value} onChange={change} />
      </ThemeProvider>
    </GlobalContext>
  );
}

const open = (label: string) => fireEvent.press(screen.getByRole('button', {name: new RegExp(`^${label}`)}));
const press = (...keys: string[]) =>
  keys.forEach((key) => fireEvent.press(screen.getByTestId(`${key}-calculator-keyboard-btn-test-id`)));

it.each([{amount: 12.5}, {amount: 1_000_000}, {amount: 100 / 3}, {amount: undefined}])(
  'leaves $amount alone when the keypad is only opened and closed',
  ({amount}) => {
    render(<Form amount={amount} />);
    open('Valor');
    press('equal');
    expect(onChange).not.toHaveBeenCalled();
  },
);

it.each([
  {keys: ['add', 'two', 'triple-zero'], stored: undefined, amount: 2012.5},
  {keys: ['clear', 'one', 'decimal-separator', 'five'], stored: undefined, amount: 1.5},
  {keys: ['clear', 'four', 'decimal-separator', 'zero', 'five', 'divide', 'two'], stored: undefined, amount: 2.03},
  {keys: ['clear', 'decimal-separator', 'zero', 'zero', 'four'], stored: undefined, amount: 0},
  {keys: ['clear'], stored: undefined, amount: 0},
  {keys: ['clear'], stored: 80, amount: 80},
  {keys: ['add'], stored: undefined, amount: 0},
])('makes $amount of 12,5 and the keys $keys', ({keys, stored, amount}) => {
  render(<Form amount={12.5} stored={stored} />);
  open('Valor');
  press(...keys, 'equal');
  expect(onChange).toHaveBeenLastCalledWith(amount);
});

it('says so when an amount is too high', () => {
  render(<Form amount={999_999_999_999} />);
  expect(screen.queryByText('El valor debe ser menor a un billón')).toBeNull();
  open('Valor');
  press('add', 'one', 'equal');
  expect(screen.getAllByText('El valor debe ser menor a un billón')).toHaveLength(2);
});

it('goes on from an amount that was set elsewhere', () => {
  render(<Form amount={12.5} />);
  open('Igual');
  press('clear', 'nine', 'equal');
  open('Valor');
  press('add', 'one', 'equal');
  expect(onChange).toHaveBeenLastCalledWith(10);
});
