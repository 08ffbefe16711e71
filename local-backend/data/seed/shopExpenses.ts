/*
 * Works out what the shop spends on a day from its distance to today alone, without chance, so the
 * same distance gives the same expenses. Fixed costs come from a table of intervals, goods from
 * the suppliers in turn. The caller adds the date, the person and the transaction type.
 */
import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
import {CARD, CASH, NEQUI, TRANSFER} from '../../books/transactions';
import {suppliers} from './catalogue';
import {idOf} from './chance';
import type {Entry} from './Entry';

const {
  PRODUCT_INSUMOS,
  RENT,
  PAYROLL,
  SERVICES_PUBLIC,
  TRANSPORT,
  ADMINISTRATIVE_EXPENSES,
  ADVERTISING,
  MAINTENANCE,
  FURNITURE_OR_MACHINERY,
  OTHERS,
} = SPEND_CATEGORY_TYPES;

/** What comes back every so many days: the last time, the amount, what for, its category and the way it is paid. */
const recurring: [every: number, last: number, value: number, name: string, category: string, paymentTypeId: number][] =
  [
    [30, 10, 900_000, 'Arriendo del local', RENT, TRANSFER],
    [30, 11, 186_400, 'Energía y agua', SERVICES_PUBLIC, NEQUI],
    [30, 5, 74_900, 'Internet y teléfono', SERVICES_PUBLIC, NEQUI],
    [7, 2, 240_000, 'Semana de Luis', PAYROLL, NEQUI],
    [7, 2, 160_000, 'Semana de Valentina', PAYROLL, NEQUI],
    [7, 1, 18_000, 'Acarreo de la plaza', TRANSPORT, CASH],
    [30, 9, 80_000, 'Contadora', ADMINISTRATIVE_EXPENSES, TRANSFER],
    [30, 3, 45_000, 'Volantes del barrio', ADVERTISING, CASH],
    [60, 4, 95_000, 'Arreglo de la nevera', MAINTENANCE, CASH],
    [90, 16, 340_000, 'Estantería nueva', FURNITURE_OR_MACHINERY, CARD],
    [10, 1, 12_500, 'Bolsas y rollos', OTHERS, CASH],
  ];

/** What the shop spends on a day; every third one goods come. */
export function listShopExpenses(daysAgo: number) {
  // The last time must be smaller than the interval, or the remainder never matches. Rent, every
  // 30 days and last paid 10 days ago, falls on 10, 40, 70 and so on.
  const expenses: Omit<Entry, 'date' | 'userId'>[] = recurring
    .filter(([every, last]) => daysAgo % every === last)
    .map(([, , value, description, spendCategoryId, paymentTypeId]) => ({
      value,
      description,
      spendCategoryId,
      paymentTypeId,
    }));
  if (daysAgo % 3 === 0) {
    // Six days ago gives index 6 / 3 = 2, the third supplier, and a value of 85,000 + 6 × 32,500 =
    // 280,000.
    const [name] = suppliers[(daysAgo / 3) % suppliers.length]!;
    const value = 85_000 + (daysAgo % 7) * 32_500;
    expenses.push({value, description: `Surtido de ${name}`, spendCategoryId: PRODUCT_INSUMOS, contactId: idOf(name)});
  }
  return expenses;
}
