import {addUpCart} from './addUpCart';
import {useTransactionStore} from './transactionStore';

/** How many lines are chosen and what they come to: at their prices in a sale, at their costs in an expense. */
export const useProductCalculations = () => useTransactionStore(addUpCart);
