import type {Database} from '../data/database';
import {withinReach, type Member} from '../http/access';
import type {Range} from './calendar';
import {toCents} from './money';
import {PAID, SALE} from './transactions';

/**
 * The sales that brought money in, one row for each payment. On its day a payment counts as that share of its sale,
 * of what it cost and of what was sold, so that every sum made of this speaks of the money in the balance. It counts as
 * its seller's, whoever took the money.
 */
export const PAID_SALES = `(
  SELECT sales.id AS saleId, sales.userId AS sellerId, sales.discounts, movements.paymentTypeId, movements.value,
    min(coalesce(sales.tip ->> 'value', 0), sales.value) AS tip,
    max(sales.value - coalesce(sales.tip ->> 'value', 0) - coalesce(sales.deliveryCost ->> 'value', 0), 0)
      AS chargedForLines,
    CASE WHEN movements.isPartialPayment THEN movements.value
      / max(sales.value, (SELECT total(value) FROM payments WHERE transactionId = sales.id)) ELSE 1 END AS share
  FROM movements JOIN transactions AS sales ON sales.id = movements.transactionId
  WHERE movements.storeId = :storeId AND movements.date BETWEEN :startDate AND :endDate
    AND movements.transactionTypeId = ${SALE} AND movements.transactionStatusId = ${PAID}
    AND (:onlyUser IS NULL OR sales.userId = :onlyUser)
)`;

/** What sales brought in, without the tips, and what their products had cost. */
export function sumEarnings(db: Database, member: Member, range: Range, onlyWithLines = false) {
  const {sales, revenue, cost} = db.get<{sales: number; revenue: number; cost: number}>(
    `SELECT count(DISTINCT saleId) AS sales, total(value - tip * share) AS revenue, total(cost * share) AS cost FROM (
       SELECT *, (SELECT sum(cost * amount) FROM transactionLines WHERE transactionId = saleId) AS cost
       FROM ${PAID_SALES}
     ) WHERE cost IS NOT NULL OR NOT :onlyWithLines`,
    {...withinReach(member), ...range, onlyWithLines},
  )!;
  const [revenueCents, costCents] = [toCents(revenue), toCents(cost)];
  return {sales, revenue: revenueCents / 100, cost: costCents / 100, profit: (revenueCents - costCents) / 100};
}
