import {addUpDebts, calculatePayments} from './calculatePayments';

const toDebts = (amounts: Record<string, number>) =>
  Object.entries(amounts).map(([id, debt]) => ({id, debt, transactionTypeId: 1}));

it.each([
  {paid: 20, debts: {rice: 100, oil: 50, soap: 30}, covers: {soap: 20}},
  {paid: 60, debts: {rice: 100, oil: 50, soap: 30}, covers: {soap: 30, oil: 30}},
  {paid: 80, debts: {rice: 100, oil: 50, soap: 30}, covers: {soap: 30, oil: 50}},
  {paid: 200, debts: {rice: 100, oil: 50, soap: 30}, covers: {soap: 30, oil: 50, rice: 100}},
  {paid: 30.3, debts: {rice: 50, oil: 10.1, soap: 20.2}, covers: {soap: 20.2, oil: 10.1}},
  {paid: 40, debts: {rice: 100, oil: 0, soap: -5}, covers: {rice: 40}},
])('spreads a payment of $paid over $debts from the last one back', ({paid, debts, covers}) => {
  const payments = calculatePayments(paid, toDebts(debts));
  expect(Object.fromEntries(payments.map(({id, value}) => [id, value]))).toEqual(covers);
});

it('adds up what can be paid to the cent', () => {
  expect(addUpDebts(toDebts({rice: 0.1, oil: 0.2, soap: -5}))).toBe(0.3);
});
