import type {ContactTransaction} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';

export type PendingDebt = Pick<ContactTransaction, 'id' | 'debt' | 'transactionTypeId'>;

/** Spreads a payment over debts, from the last one back, which is the oldest. What exceeds them all is left out. */
export function calculatePayments(amount: number, debts: PendingDebt[]) {
  const payments: {id: string; value: number}[] = [];
  let rest = amount;

  for (const {id, debt = 0} of [...debts].reverse()) {
    const value = roundMoney(Math.min(rest, debt));
    // Nobody owes anything on a debt of which too much was paid.
    if (value <= 0) continue;
    payments.push({id, value});
    rest = roundMoney(rest - value);
  }
  return payments;
}

/** The most that can be paid on these debts. */
export const addUpDebts = (debts: PendingDebt[]) =>
  roundMoney(debts.reduce((sum, {debt = 0}) => sum + Math.max(debt, 0), 0));
