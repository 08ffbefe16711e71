/*
 * Gathers the entries of both stores, numbers them by date and stores them as transactions with
 * their lines and payments. The shop's daily entries pass the card step first and are joined by
 * the special ones, while the café's go through the restaurant step. Products must already be
 * stored, since the daily sales are drawn from them.
 */
import {money} from '../../books/money';
import {CASH, CREDIT, PAID, PENDING, SALE} from '../../books/transactions';
import type {Database} from '../database';
import {idOf} from './chance';
import {listDailyBusiness} from './dailyBusiness';
import type {Books, Entry} from './Entry';
import {runRestaurant} from './restaurant';
import {listSpecialEntries, SHOP_TERMINAL} from './specialEntries';
import {takeCards} from './terminal';

export function seedBooks(db: Database, books: Books) {
  const {shop, cafe} = books;
  const {shopEntries, cafeEntries} = listDailyBusiness(db, books);
  insertEntries(db, shop.id, [...takeCards(shopEntries, SHOP_TERMINAL), ...listSpecialEntries(books)]);
  insertEntries(db, cafe.id, runRestaurant(cafeEntries, books));
}

/**
 * What a row holds when its entry says nothing. The entry is spread over it and wins, even over
 * the status worked out from the payments.
 */
const ordinary = {
  transactionTypeId: SALE,
  paymentTypeId: CASH,
  originId: 1,
  contactId: null,
  spendCategoryId: null,
  paymentsData: null,
  tip: null,
  discounts: [],
};

function insertEntries(db: Database, storeId: string, entries: Entry[]) {
  // Sorted before numbering, so the transaction count follows time. The ids use the same position,
  // so one more entry shifts those of all later ones.
  const rows = entries
    .sort((first, second) => first.date - second.date)
    .map(({lines = [], payments = [], ...entry}, index) => {
      const id = idOf(`entry ${index} of ${storeId}`);
      const date = Math.round(entry.date);
      const paid = money(payments.reduce((sum, {value}) => sum + value, 0));
      // Only credit can be pending: 192,000 with 96,000 paid is, 31,500 paid in full is not.
      const isPending = entry.paymentTypeId === CREDIT && paid < entry.value;
      return {
        transaction: {
          ...ordinary,
          transactionStatusId: isPending ? PENDING : PAID,
          ...entry,
          id,
          storeId,
          date,
          transactionCount: index + 1,
          createdAt: date,
          updatedAt: date,
        },
        lines: lines.map((line, position) => ({
          variantId: null,
          data: {},
          ...line,
          id: `${id}-${position}`,
          transactionId: id,
          position,
        })),
        payments: payments.map((payment, position) => {
          const paidAt = Math.round(payment.date);
          return {
            ...payment,
            id: idOf(`payment ${position} of ${id}`),
            transactionId: id,
            storeId,
            userId: entry.userId,
            date: paidAt,
            description: 'Abono',
            createdAt: paidAt,
          };
        }),
      };
    });

  db.insertAll(
    'transactions',
    rows.map(({transaction}) => transaction),
  );
  db.insertAll(
    'transactionLines',
    rows.flatMap(({lines}) => lines),
  );
  db.insertAll(
    'payments',
    rows.flatMap(({payments}) => payments),
  );
  // Equals the number of the newest entry, so counting can go on from here.
  db.update('stores', storeId, {lastTransactionCount: entries.length});
}
