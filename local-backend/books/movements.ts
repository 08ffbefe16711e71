import type {Database} from '../data/database';
import {withinReach, type Member} from '../http/access';
import type {Range} from './calendar';
import {money} from './money';
import {PAID} from './transactions';

export interface Sum {
  transactionTypeId: number;
  isPartialPayment: number;
  paymentTypeId: number;
  userId: string;
  spendCategoryId: string | null;
  total: number;
  count: number;
}

/** The money that moved in a range, by kind, method, person and category. */
export function sumMovements(db: Database, member: Member, range: Range) {
  return db.all<Sum>(
    `SELECT transactionTypeId, isPartialPayment, paymentTypeId, userId, spendCategoryId, total(value) AS total,
       count(*) AS count
     FROM movements
     WHERE storeId = :storeId AND date BETWEEN :startDate AND :endDate AND transactionStatusId = ${PAID}
       AND (:onlyUser IS NULL OR userId = :onlyUser)
     GROUP BY transactionTypeId, isPartialPayment, paymentTypeId, userId, spendCategoryId`,
    {...withinReach(member), ...range},
  );
}

export const addUp = (sums: Sum[], matches: Partial<Sum> = {}) => {
  const wanted = Object.entries(matches) as [keyof Sum, unknown][];
  const found = sums.filter((sum) => wanted.every(([name, value]) => sum[name] === value));
  return {
    amount: money(found.reduce((sum, {total}) => sum + total, 0)),
    count: found.reduce((sum, {count}) => sum + count, 0),
  };
};
