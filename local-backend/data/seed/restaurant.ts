/*
 * Turns the café's plain sales into those of a restaurant and adds its debts and running costs.
 * Each sale is given to a waiter or the owner in turn, some gain a tip and some are paid at the
 * terminal. Debts and expenses lie a fixed number of days back from today and use no chance. The
 * caller sorts and stores the result.
 */
import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
import {CASH, CREDIT, EXPENSE, TRANSFER} from '../../books/transactions';
import {idOf} from './chance';
import {CAFE_DAYS} from './dailyBusiness';
import type {Books, Entry} from './Entry';
import {payAtTerminal} from './terminal';
import {during} from './time';

export const CAFE_TERMINAL = '80012399';

/** The café's sales as its waiters took them, with tips and card payments, and what the kitchen needs. */
export function runRestaurant(sales: Entry[], {waiterIds, ownerId}: Books): Entry[] {
  const staff = [...waiterIds, ownerId];
  const served = sales.map((sale, index) => {
    // Three tables of four add a tenth, in round coins.
    const tip = sale.lines && index % 4 > 0 ? Math.round(sale.value / 1_000) * 100 : 0;
    // The tip is part of the value, so the terminal takes both: a sale of 16,000 gets 1,600 and
    // comes to 17,600. A sale without lines gets no tip.
    const value = sale.value + tip;
    return {
      ...sale,
      userId: staff[index % staff.length]!,
      value,
      ...(tip > 0 && {tip: {value: tip}}),
      ...(index % 5 === 2 && payAtTerminal(value, CAFE_TERMINAL, index)),
    };
  });
  return [...served, ...listDebts(ownerId), ...listExpenses(ownerId)];
}

const {PRODUCT_INSUMOS, RENT, PAYROLL, SERVICES_PUBLIC, ADVERTISING, MAINTENANCE} = SPEND_CATEGORY_TYPES;

function listDebts(userId: string): Entry[] {
  const owe = (contact: string, value: number, daysAgo: number, description: string) => ({
    contactId: idOf(contact),
    paymentTypeId: CREDIT,
    value,
    description,
    date: during(daysAgo, 0.5),
    userId,
  });
  const payment = (value: number, daysAgo: number) => ({value, paymentTypeId: TRANSFER, date: during(daysAgo, 0.6)});
  // Spread over a debt, this makes it a purchase, so the café owes the supplier instead of being
  // owed.
  const bought = {transactionTypeId: EXPENSE, spendCategoryId: PRODUCT_INSUMOS};
  // The third debt is paid in full and counts as settled. The first still lacks 96,000, the fourth
  // 165,000, and the two without payments are open in full.
  return [
    {...owe('Oficina Nova', 192_000, 9, '12 Menú del día'), payments: [payment(96_000, 2)]},
    owe('Estudio Tres Puntos', 58_000, 4, 'Refrigerios de la reunión'),
    {...owe('Laura Restrepo', 31_500, 16, 'Desayuno de cumpleaños'), payments: [payment(31_500, 11)]},
    {...owe('Carnes El Llano', 285_000, 5, 'Carne de la semana'), ...bought, payments: [payment(120_000, 1)]},
    {...owe('Tostadora La Loma', 148_000, 3, 'Café en grano'), ...bought},
  ];
}

function listExpenses(userId: string) {
  // Amounts above 300,000 go by transfer, here wages and rent, and the others in cash.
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
  for (let daysAgo = 0; daysAgo <= CAFE_DAYS; daysAgo++) {
    if (daysAgo % 2 === 0) {
      // Runs through five amounts: 4 days ago gives 194,000, and 10 days ago is back at 128,000.
      const market = spend(daysAgo, 128_000 + (daysAgo % 5) * 16_500, 'Mercado de la cocina', PRODUCT_INSUMOS);
      expenses.push({...market, contactId: idOf('Plaza Central')});
    }
    if (daysAgo % 7 === 3) expenses.push(spend(daysAgo, 620_000, 'Semana del equipo', PAYROLL));
    if (daysAgo % 30 === 12) {
      expenses.push(spend(daysAgo, 1_100_000, 'Arriendo del café', RENT));
      expenses.push(spend(daysAgo, 214_700, 'Energía, agua y gas', SERVICES_PUBLIC));
    }
    if (daysAgo % 30 === 1) expenses.push(spend(daysAgo, 60_000, 'Publicidad en redes', ADVERTISING));
    if (daysAgo % 60 === 8) expenses.push(spend(daysAgo, 140_000, 'Mantenimiento de la cafetera', MAINTENANCE));
  }
  return expenses;
}
