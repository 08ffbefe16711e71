import {ContactTransactionType} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useGetTransactionsByContact} from './useGetTransactionsByContact';
import {usePendingDebts} from './usePendingDebts';

const sum = (amounts: number[]) => roundMoney(amounts.reduce((total, amount) => total + amount, 0));

/** What a contact's pending debts came to, what was paid on them, and when the oldest was made in epoch milliseconds. */
export function useOpenDebts(contactId: string) {
  const {transactions, hasMore} = useGetTransactionsByContact({contactId, type: ContactTransactionType.DEBTS});
  // Some may stand on a page that no list shows.
  const {debts = transactions} = usePendingDebts(contactId, {isNeeded: hasMore});
  const areAllKnown = debts.length > 0 && (!hasMore || debts !== transactions);

  return {
    owingSince: debts.length > 0 ? Math.min(...debts.map(({date}) => Number(date))) : undefined,
    sums: areAllKnown
      ? {
          debts: sum(debts.map(({value}) => value)),
          payments: sum(debts.map(({partialPayments = 0}) => partialPayments)),
        }
      : undefined,
  };
}
