import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/enumerations';
import {EXPENSE} from '../../books/transactions';
import type {Books, Entry} from './Entry';
import {payAtTerminal} from './terminal';
import {during} from './time';

const CASH = 1;
const TRANSFER = 4;

export const CAFE_TERMINAL = '80012399';

/** The café's sales as its waiters took them, with tips and card payments, and what the kitchen needs. */
export function runRestaurant(sales: Entry[], {waiterIds, ownerId}: Books): Entry[] {
  const staff = [...waiterIds, ownerId];
  const served = sales.map((sale, index) => {
    // Three tables of four add a tenth, in round coins.
    const tip = sale.lines && index % 4 > 0 ? Math.round(sale.value / 1_000) * 100 : 0;
    const value = sale.value + tip;
    return {
      ...sale,
      userId: staff[index % staff.length]!,
      value,
      ...(tip > 0 && {tip: {value: tip}}),
      ...(index % 6 === 2 && payAtTerminal(value, CAFE_TERMINAL, index)),
    };
  });
  return [...served, ...listExpenses(ownerId)];
}

const {PRODUCT_INSUMOS, RENT, PAYROLL, SERVICES_PUBLIC} = SPEND_CATEGORY_TYPES;

function listExpenses(userId: string) {
  const spend = (daysAgo: number, value: number, description: string, spendCategoryId: string): Entry => ({
    transactionTypeId: EXPENSE,
    date: during(daysAgo, 0.1),
    userId,
    value,
    description,
    spendCategoryId,
    paymentTypeId: value > 300_000 ? TRANSFER : CASH,
  });
  const expenses: Entry[] = [];
  for (let daysAgo = 0; daysAgo <= 60; daysAgo++) {
    if (daysAgo % 2 === 1) {
      expenses.push(spend(daysAgo, 48_000 + (daysAgo % 5) * 6_500, 'Mercado de la cocina', PRODUCT_INSUMOS));
    }
    if (daysAgo % 15 === 3) expenses.push(spend(daysAgo, 690_000, 'Quincena del equipo', PAYROLL));
    if (daysAgo % 30 === 6) {
      expenses.push(spend(daysAgo, 1_100_000, 'Arriendo del café', RENT));
      expenses.push(spend(daysAgo, 214_700, 'Energía, agua y gas', SERVICES_PUBLIC));
    }
  }
  return expenses;
}
