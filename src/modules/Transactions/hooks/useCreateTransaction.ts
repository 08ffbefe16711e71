import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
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

      return create('transaction', send, {
        change(transactionId, key) {
          if (!transactionId) return false;
          // What is left out would stay as it is.
          const {contactId = null} = transaction;
          const changes = {...lines, discounts: discounts ?? [], transaction: {...transaction, contactId}};
          return updateTransaction(apiTransactionsRepository)({transactionId, transaction: changes}, key);
        },
      });
    },
    refreshes({transactionData: {transaction}}) {
      if (transaction.transactionStatusId === TransactionStatus.PENDING) return 'createDebt';
      return transaction.transactionTypeId === TransactionType.SPENDING ? 'createExpense' : 'createSale';
    },
  });

  return {createTransaction: write, isLoading: isWriting, isError};
}
