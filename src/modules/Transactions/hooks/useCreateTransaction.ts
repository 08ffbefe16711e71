import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {transactionToSaveTransactionDto} from '@/modules/Transactions/repositories/transactionToSaveTransactionDto';
import {createTransaction, updateTransaction} from '@/modules/Transactions/repositories/useCases';
import {TransactionStatus, TransactionType} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionData} from '@/modules/Transactions/types';
import {useTransactionEventTracking} from './useTransactionEventTracking';

/** Records a sale or an expense of the open store and gives its id. */
export function useCreateTransaction() {
  const {user, store} = useSession();
  const {saleCompletedEvent, expenseCompletedEvent} = useTransactionEventTracking();

  const {write, isWriting, isError} = useWrite({
    run({transactionData}: {transactionData: TransactionData}, {create}) {
      const {transaction, products = [], variants = [], discounts} = transactionData;
      const lines = {products, variants};

      async function send(key: string) {
        const record = {...lines, discounts, transaction: {...transaction, userId: user.id, storeId: store.id}};
        const id = await createTransaction(apiTransactionsRepository)(record, key);
        if (transaction.transactionTypeId === TransactionType.SPENDING) expenseCompletedEvent(transactionData);
        else saleCompletedEvent(transactionData);
        return id;
      }

      // What is left out would stay as it is.
      const {contactId = null} = transaction;
      const changes = {...lines, discounts: discounts ?? [], transaction: {...transaction, contactId}};
      return create('transaction', send, {
        body: transactionToSaveTransactionDto(changes),
        change: (transactionId, key, was) =>
          transactionId
            ? updateTransaction(apiTransactionsRepository)({transactionId, transaction: changes, was}, key)
            : false,
      });
    },
    refreshes({transactionData: {transaction}}) {
      if (transaction.transactionStatusId === TransactionStatus.PENDING) return 'createDebt';
      return transaction.transactionTypeId === TransactionType.SPENDING ? 'createExpense' : 'createSale';
    },
  });

  return {createTransaction: write, isLoading: isWriting, isError};
}
