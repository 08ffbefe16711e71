import '@/modules/core/language/addSignedInTexts';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import {mapSaleFormToTransaction} from './mapSaleFormToTransaction';
import type {SaleFormInput, SaleFormValues} from './saleSchema';
import {useSaleForm, type SaleFormState} from './useSaleForm';

const PAID = 1;
const PENDING = 2;
const newSale: SaleFormInput = {transactionStatus: PAID, saleDate: new Date(), amount: 0, paymentMethod: 1};
const marta = {id: 'marta', name: 'Marta'};

function openForm(values: Partial<SaleFormInput> = {}) {
  const {result} = renderHook(() => useSaleForm({initialFormData: {...newSale, ...values}}));
  return result;
}

type Change = (form: SaleFormState) => void;
const amount =
  (value: number): Change =>
  (form) =>
    form.changeAmount(value);
const percentage =
  (value?: number): Change =>
  (form) =>
    form.calculateDiscountFromPercentage(value);
const discount =
  (value?: number): Change =>
  (form) =>
    form.calculatePercentageFromDiscount(value);

it.each([
  {does: 'takes 10 % off', changes: [amount(20_000), percentage(10)], value: 18_000, fraction: 0.1},
  {does: 'takes money off', changes: [amount(30_000), discount(10_000)], value: 20_000, fraction: 0.333333},
  {does: 'keeps whole cents', changes: [amount(9.99), percentage(12.5)], value: 8.74, fraction: 0.125},
  {does: 'rounds what is taken off', changes: [amount(19.99), percentage(7)], value: 18.59, fraction: 0.07},
  {
    does: 'takes the same money off a new amount',
    changes: [amount(30_000), discount(3_000), amount(0), amount(60_000)],
    value: 57_000,
    fraction: 0.05,
  },
  {
    does: 'takes the same share off a new amount',
    changes: [amount(30_000), percentage(10), amount(0), amount(60_000)],
    value: 54_000,
    fraction: 0.1,
  },
  {does: 'forgets the money', changes: [amount(100), percentage(10), discount()], value: 100},
  {does: 'forgets the percentage', changes: [amount(100), percentage(10), percentage()], value: 100},
  {does: 'gives everything away', changes: [amount(100), percentage(100)], value: 0, fraction: 1},
])('saves what its button shows when it $does', async ({changes, value, fraction}) => {
  const form = openForm();
  for (const change of changes) act(() => change(form.current));
  await waitFor(() => expect(form.current.isValid).toBe(true));
  expect(form.current.total).toBe(value);

  let saved: SaleFormValues | undefined;
  await act(() => form.current.handleSubmit((formData) => void (saved = formData))());
  const {transaction, discounts} = mapSaleFormToTransaction({formData: saved!, saleLabel: 'venta'});
  expect(transaction.value).toBe(value);
  expect(discounts.map((line) => line.value)).toEqual(fraction ? [fraction] : []);
});

it('takes nothing off while nothing is chosen', () => {
  const form = openForm();
  for (const change of [amount(30_000), discount(3_000), amount(0)]) act(() => change(form.current));
  expect(form.current).toMatchObject({total: 0, discountAmount: 0});
});

it('shows no share of money that was cleared', async () => {
  const form = openForm();
  for (const change of [amount(30_000), discount(3_000), discount()]) act(() => change(form.current));
  const save = jest.fn();
  await act(() => form.current.handleSubmit(save)());
  expect(save.mock.calls[0][0].discountPercentage).toBeUndefined();
});

it.each([
  {typed: 'a share', stored: {discountPercentage: 12.5, discountAmount: 2_387.5}, value: 18_987.5},
  {typed: 'money', stored: {discountPercentage: 5.7592, discountAmount: 1_100}, value: 20_600},
])('takes off a recorded discount as it was typed: $typed', ({stored, value}) => {
  const form = openForm({amount: 19_100, ...stored});
  act(() => form.current.changeAmount(21_700));
  expect(form.current.total).toBe(value);
});

it.each([
  {what: 'nothing sold', values: {}, isValid: false},
  {what: 'an amount', values: {amount: 1}, isValid: true},
  {what: 'a discount above the amount', values: {amount: 100, discountAmount: 101}, isValid: false},
  {what: 'credit for nobody', values: {amount: 1, transactionStatus: PENDING}, isValid: false},
  {what: 'credit for a client', values: {amount: 1, transactionStatus: PENDING, customer: marta}, isValid: true},
] as const)('can save $what: $isValid', async ({values, isValid}) => {
  const form = openForm(values);
  const save = jest.fn();
  await act(() => form.current.handleSubmit(save)());
  expect(save).toHaveBeenCalledTimes(isValid ? 1 : 0);
  await waitFor(() => expect(form.current.isValid).toBe(isValid));
});

describe('a sale is named', () => {
  const formData = {...newSale, amount: 1};
  const rice = {id: 'rice', productId: 'rice', name: 'Arroz', amount: 2};
  const red = {variantId: 'red', productId: 'shirt', productName: 'Camisa', name: 'Roja', quantity: 1};
  const name = (sale: Partial<Parameters<typeof mapSaleFormToTransaction>[0]>) =>
    mapSaleFormToTransaction({formData, saleLabel: 'venta', ...sale}).transaction.description;

  it('by its concept, else by its lines, else by the time', () => {
    jest.useFakeTimers({now: new Date(2024, 2, 5, 9, 7, 3)});
    const lines = {products: [rice], variants: [red]};
    expect(name({formData: {...formData, concept: 'Mesa 4'}, ...lines})).toBe('Mesa 4');
    expect(name(lines)).toBe('2 Arroz, 1 Camisa (Roja)');
    expect(name({})).toBe('Venta 53249073');
    jest.useRealTimers();
  });
});

it('sends a sale on credit without the way to pay that was chosen before', () => {
  const formData = {...newSale, amount: 1, transactionStatus: PENDING, paymentMethod: 2, customer: marta} as const;
  expect(mapSaleFormToTransaction({formData, saleLabel: 'venta'}).transaction).toMatchObject({
    transactionStatusId: 2,
    paymentTypeId: 6,
    contactId: 'marta',
  });
});
