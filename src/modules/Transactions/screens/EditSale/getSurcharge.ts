import {roundMoney} from '@/modules/core/format/roundMoney';
import type {DetailedTransaction} from '@/modules/Transactions/types';

/** What was charged beside the products, such as a tip. The form knows nothing of it. */
export const getSurcharge = ({value, originalAmount, discount}: DetailedTransaction) =>
  Math.max(0, roundMoney(value - originalAmount + discount));
