import type {Database} from '../data/database';
import {withinReach, type Member} from '../http/access';
import {money} from './money';
import {byName} from './search';
import {CREDIT, PENDING} from './transactions';

/** What was sold or bought on credit, with what was paid on it so far. */
export const DEBTS = `(
  SELECT transactions.*, contacts.name AS contactName,
    (SELECT total(value) FROM payments WHERE transactionId = transactions.id) AS paid,
    (SELECT count(*) FROM payments WHERE transactionId = transactions.id) AS payments
  FROM transactions JOIN contacts ON contacts.id = transactions.contactId
  WHERE transactions.storeId = :storeId AND transactions.deletedAt IS NULL AND transactions.paymentTypeId = ${CREDIT}
    AND (:onlyUser IS NULL OR transactions.userId = :onlyUser)
)`;

interface Debt {
  transactionTypeId: number;
  contactName: string;
  date: number;
  description: string;
  spendCategoryId: string | null;
  value: number;
  paid: number;
}

/** All that is still owed of what was sold or bought in a range, by contact. Without dates it is everything. */
export const listDebts = (db: Database, member: Member, range: {startDate?: number; endDate?: number}) =>
  db.all<Debt>(
    `SELECT transactionTypeId, contactName, date, description, spendCategoryId, value, paid FROM ${DEBTS}
     WHERE transactionStatusId = ${PENDING}
       AND date BETWEEN coalesce(:startDate, date) AND coalesce(:endDate, date)
     ORDER BY ${byName('contactName')}, contactId, date, id`,
    {...withinReach(member), startDate: range.startDate, endDate: range.endDate},
  );

interface Total {
  amount: number;
  contacts: number;
  transactions: number;
}

/** What is still owed, by clients or to suppliers. */
export function sumDebts(db: Database, member: Member, transactionTypeId: number) {
  const total = db.get<Total>(
    `SELECT total(value - paid) AS amount, count(DISTINCT contactId) AS contacts, count(*) AS transactions
     FROM ${DEBTS} WHERE transactionStatusId = ${PENDING} AND transactionTypeId = :transactionTypeId`,
    {...withinReach(member), transactionTypeId},
  )!;
  return {...total, amount: money(total.amount)};
}
