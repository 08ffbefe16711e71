import {addUpLines} from '@/modules/Cart/addUpLines';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {DetailedTransaction} from '@/modules/Transactions/types';

type Lines = Parameters<typeof addUpLines>[1];

interface Recorded {
  transaction?: Pick<DetailedTransaction, 'value' | 'isPaid' | 'discount'>;
  totalPayments?: number;
  transactionProducts?: Lines;
  hasPayments?: boolean;
}

/** What a sale or an expense comes to, and what is still owed of it. */
export function calculateTransactionMetrics({
  transaction,
  totalPayments = 0,
  transactionProducts = [],
  hasPayments = false,
}: Recorded) {
  const {value, isPaid = false, discount} = transaction ?? {};
  const debt = roundMoney((isPaid ? 0 : (value ?? 0)) - totalPayments);

  return {
    debt,
    hasDebt: debt > 0,
    profit: calculateProfit({products: transactionProducts, discount}),
    transactionValue: hasPayments && !isPaid ? debt : value,
  };
}

const calculateProfit = ({products, discount = 0}: {products: Lines; discount?: number}) =>
  roundMoney(addUpLines('price', products) - addUpLines('cost', products) - discount);
