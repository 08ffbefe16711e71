import {addUpLines} from '@/modules/Cart/addUpLines';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {DetailedTransaction} from '@/modules/Transactions/types';

type Lines = Parameters<typeof addUpLines>[1];

interface Recorded {
  transaction?: Pick<DetailedTransaction, 'value' | 'isPaid' | 'discount'>;
  totalPayments?: number;
  transactionProducts?: Lines;
  hasPayments?: boolean;
  /** The one that is shown, if it is a payment. */
  payment?: {value: number};
}

/** What a sale or an expense comes to, and what is still owed of it. */
export function calculateTransactionMetrics({
  transaction,
  totalPayments = 0,
  transactionProducts = [],
  hasPayments = false,
  payment,
}: Recorded) {
  const {value, isPaid = false, discount} = transaction ?? {};
  const debt = roundMoney((isPaid ? 0 : (value ?? 0)) - totalPayments);
  // As in the statistics. Older payments may come to more than was owed.
  const share = payment ? payment.value / Math.max(value ?? 0, totalPayments) : 1;

  return {
    debt,
    hasDebt: debt > 0,
    profit: roundMoney(share * calculateProfit({products: transactionProducts, discount})),
    transactionValue: hasPayments && !isPaid ? debt : value,
  };
}

const calculateProfit = ({products, discount = 0}: {products: Lines; discount?: number}) =>
  addUpLines('price', products) - addUpLines('cost', products) - discount;
