/*
 * Reads what one contact owes and has paid, as a balance in which each field has a number even
 * before an answer or after a failure.
 */
import {useQuery} from '@tanstack/react-query';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getBalanceDebtsByContact} from '@/modules/Contact/repositories/useCases';
import type {ContactDebtsBalance} from '@/modules/Contact/types';
import {getLoadState} from '@/modules/core/query/getLoadState';
import {useSession} from '@/modules/core/session/SessionContext';

const NOTHING_OWED: ContactDebtsBalance = {debts: 0, payments: 0, debtsCount: 0, paymentsCount: 0};

export function useGetBalanceContactDebts(contactId: string) {
  const {store} = useSession();
  const query = useQuery({
    queryKey: ['balance-debts-by-contact', store.id, contactId],
    queryFn: () => getBalanceDebtsByContact(apiDebtsRepository)(store.id, contactId),
    enabled: Boolean(contactId),
  });

  // The answer may lack fields, so it is spread over the zeros: {debts: 50} gives debts 50 and
  // payments 0. Zeros also show while loading, which only the load state tells apart.
  return {data: {...NOTHING_OWED, ...query.data}, ...getLoadState(query), refetch: query.refetch};
}
