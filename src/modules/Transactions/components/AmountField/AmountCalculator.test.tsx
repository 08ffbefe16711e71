import {fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {openShop, renderInApp} from '@/testing/renderInApp';
import {AmountCalculator} from './AmountCalculator';

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

interface FormProps {
  amount?: number;
  stored?: number;
}

function Form({amount, stored}: FormProps) {
  const [value, setValue] = useState(amount);
  const change = (next: number) => {
    onChange(next);
    setValue(next);
  };

  return (
    <>
      <AmountCalculator label="Valor" resultLabel="Total" value={value} defaultValue={stored} onChange={change} />
      <Text onPress={() => setValue(86_000)}>Another phone</Text>
    </>
  );
}

async function openKeypad(form: FormProps, countryId: number = COUNTRIES.COLOMBIA) {
  await renderInApp(<Form {...form} />, {shop: await openShop({countryId})});
  open();
}

const open = () => fireEvent.press(screen.getByTestId('calculator-input'));
const press = (...keys: string[]) =>
  keys.forEach((key) => fireEvent.press(screen.getByTestId(`${key}-calculator-keyboard-btn-test-id`)));

it.each([{amount: 12.5}, {amount: 1_000_000}, {amount: 12.345}, {amount: undefined}])(
  'leaves $amount alone when the keypad is only opened and closed',
  async ({amount}) => {
    await openKeypad({amount});
    press('equal');
    expect(onChange).not.toHaveBeenCalled();
  },
);

it.each([
  {keys: ['add', 'two', 'triple-zero'], amount: 2012.5},
  {keys: ['one', 'decimal-separator', 'five'], amount: 1.5},
  {keys: ['four', 'decimal-separator', 'zero', 'five', 'divide', 'two'], amount: 2.03},
  {keys: ['zero', 'decimal-separator', 'zero', 'zero', 'four'], amount: 0},
  {keys: ['clear'], amount: 0},
  {keys: ['clear'], stored: 80, amount: 80},
  {keys: ['nine', 'divide', 'zero'], stored: 80, amount: 80},
  {keys: ['nine', 'add'], stored: 80, amount: 9},
])('makes $amount of 12,5 and the keys $keys', async ({keys, stored, amount}) => {
  await openKeypad({amount: 12.5, stored});
  press(...keys, 'equal');
  expect(onChange).toHaveBeenLastCalledWith(amount);
  // What it shows now comes to as much.
  open();
  press('add', 'one', 'equal');
  expect(onChange).toHaveBeenLastCalledWith(amount + 1);
});

it.each([
  {countryId: COUNTRIES.COLOMBIA, text: '3 * 12500', amount: 37_500},
  {countryId: COUNTRIES.CHILE, text: '3 * 12500', amount: 37_500},
  {countryId: COUNTRIES.BRASIL, text: '3 * 12,500', amount: 37.5},
  {countryId: COUNTRIES.VENEZUELA, text: '3 * 12,500', amount: 37.5},
  {countryId: COUNTRIES.MÉXICO, text: '3 * 12.500', amount: 37.5},
])('shows $text for $amount in country $countryId', async ({countryId, text, amount}) => {
  await openKeypad({}, countryId);
  press('three', 'multiply', 'one', 'two', 'decimal-separator', 'five', 'zero', 'zero');
  expect(screen.getAllByText(text)).toHaveLength(2);
  press('equal');
  expect(onChange).toHaveBeenLastCalledWith(amount);
});

it('says so when an amount is too high', async () => {
  await openKeypad({amount: 999_999_999_999});
  expect(screen.queryByText('El valor debe ser menor a un billón')).toBeNull();
  press('add', 'one', 'equal');
  expect(screen.getByText('El valor debe ser menor a un billón')).toBeTruthy();
});

it('goes on from an amount that comes in, but not while somebody types', async () => {
  const takeChange = () => fireEvent.press(screen.getByText('Another phone'));
  await openKeypad({amount: 85_000});
  takeChange();
  press('add', 'one', 'equal');
  expect(onChange).toHaveBeenLastCalledWith(86_001);

  open();
  press('nine');
  takeChange();
  press('zero', 'equal');
  expect(onChange).toHaveBeenLastCalledWith(90);
});
