import {money} from '../../books/money';
import {CREDIT, PAID, PENDING, SALE} from '../../books/transactions';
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

function insertEntries(db: Database, storeId: string, entries: Entry[]) {
  entries.sort((first, second) => first.date - second.date);
  entries.forEach(({lines = [], payments = [], date: exactDate, ...entry}, index) => {
    const date = Math.round(exactDate);
    const id = idOf(`entry ${index} of ${storeId}`);
    const paid = money(payments.reduce((sum, {value}) => sum + value, 0));
    const isPending = entry.paymentTypeId === CREDIT && paid < entry.value;
    db.insert('transactions', {
      id,
      storeId,
      transactionTypeId: SALE,
      transactionStatusId: isPending ? PENDING : PAID,
      paymentTypeId: 1,
      ...entry,
      date,
      transactionCount: index + 1,
      createdAt: date,
      updatedAt: date,
    });
    lines.forEach((line, position) => {
      db.insert('transactionLines', {id: `${id}-${position}`, transactionId: id, position, ...line});
    });
    payments.forEach((payment, position) => {
      const {userId} = entry;
      const paidAt = Math.round(payment.date);
      const values = {...payment, date: paidAt, description: 'Abono', createdAt: paidAt};
      db.insert('payments', {id: idOf(`payment ${position} of ${id}`), transactionId: id, storeId, userId, ...values});
    });
  });
  db.update('stores', storeId, {lastTransactionCount: entries.length});
}
