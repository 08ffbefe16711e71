import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useSubmitKey} from '@/modules/core/http/useSubmitKey';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {useSession} from '@/modules/core/session/SessionContext';
import type {SelectedProduct, SelectedVariant} from '@/modules/Inventory/selection/selectedLines';
import {
  apiTransactionsRepository,
  type NewTransaction,
} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {createTransaction as create} from '@/modules/Transactions/repositories/useCases';
import {TransactionStatus, TransactionType} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionDiscount, TransactionFields} from '@/modules/Transactions/types';
import {useTransactionEventTracking} from './useTransactionEventTracking';

export interface TransactionData {
  transaction: TransactionFields;
  products?: SelectedProduct[];
  variants?: SelectedVariant[];
  discounts?: TransactionDiscount[];
}

/** Records a sale or an expense of the open store. Only a failed write rejects. */
export function useCreateTransaction() {
  const {user, store} = useSession();
  const queryClient = useQueryClient();
  const {saleCompletedEvent, expenseCompletedEvent} = useTransactionEventTracking();
  const submit = useSubmitKey();
  const {mutateAsync, isPending, isError} = useMutation({
    networkMode: 'always',
    mutationFn: (transaction: NewTransaction) =>
      submit(transaction, (submitKey) => create(apiTransactionsRepository)(transaction, submitKey)),
  });

  /** Gives the new id. */
  async function createTransaction({transactionData}: {transactionData: TransactionData}) {
    const {transaction, products = [], variants = [], discounts} = transactionData;
    const id = await mutateAsync({
      transaction: {...transaction, userId: user.id, storeId: store.id},
      products,
      variants,
      discounts,
    });

    if (transaction.transactionTypeId === TransactionType.SPENDING) expenseCompletedEvent(transactionData);
    else saleCompletedEvent(transactionData);
    const isDebt = transaction.transactionStatusId === TransactionStatus.PENDING;
    refreshAfter(isDebt ? 'createDebt' : 'createTransaction', queryClient);
    return id;
  }

  return {createTransaction, isLoading: isPending, isError};
}
