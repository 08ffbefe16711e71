import {ContactTransactionType} from '@/modules/Contact/types';
import {useGetTransactionsByContact} from './useGetTransactionsByContact';
import {usePendingDebts} from './usePendingDebts';

/** When a contact's oldest pending debt was made, in epoch milliseconds. It may stand on a page that no list shows. */
export function useOwingSince(contactId: string) {
  const {transactions, hasMore} = useGetTransactionsByContact({contactId, type: ContactTransactionType.DEBTS});
  const {debts = transactions} = usePendingDebts(contactId, {isNeeded: hasMore});
  return debts.length > 0 ? Math.min(...debts.map(({date}) => Number(date))) : undefined;
}
