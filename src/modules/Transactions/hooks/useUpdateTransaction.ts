import {useQueryClient} from '@tanstack/react-query';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {readStatus} from '@/modules/core/http/readStatus';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {useWrite} from '@/modules/core/query/useWrite';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {updateTransaction} from '@/modules/Transactions/repositories/useCases';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionDetailResponse, TransactionDiscount, TransactionFields} from '@/modules/Transactions/types';
import {isLessThanPaid} from '@/modules/Transactions/utils/isLessThanPaid';

interface EditedTransaction {
  transactionId: string;
  transactionDetail: {
    /** What the form edits; the rest stays as it is stored. */
    transaction: Partial<TransactionFields>;
    products?: SelectedProduct[];
    variants?: SelectedVariant[];
    /** An empty list takes the discount away, an absent one leaves it. */
    discounts?: TransactionDiscount[];
  };
}

export function useUpdateTransaction() {
  const queryClient = useQueryClient();
  const getStored = (transactionId: string) =>
    queryClient.getQueryData<TransactionDetailResponse>(['get-transaction-detail', transactionId]);

  const {write, isWriting, isError} = useWrite({
    async run({transactionId, transactionDetail}: EditedTransaction, {update}) {
      const {transaction, products = [], variants = [], discounts} = transactionDetail;
      const stored = getStored(transactionId);
      const storedProducts = stored?.products?.filter(({variantId}) => !variantId);
      const changes = {
        ...stored,
        transaction: {...stored?.transaction, ...transaction},
        products: products.map((line) => ({
          ...storedProducts?.find(({productId}) => productId === line.productId),
          ...line,
        })),
        variants: variants.map((line) => ({
          ...stored?.variants?.find(({variantId}) => variantId === line.variantId),
          ...line,
        })),
        discounts: discounts ?? stored?.discounts,
      };
      try {
        await update('transaction', (key) =>
          updateTransaction(apiTransactionsRepository)({transactionId, transaction: changes}, key),
        );
      } catch (error) {
        // The form says how much it has to be, once it knows the payments that somebody else has recorded.
        if (isLessThanPaid(error)) {
          void queryClient.invalidateQueries({queryKey: ['get-transaction-payment', transactionId]});
        }
        // Deleted on another phone, which the pages about it don't know yet.
        if (readStatus(error) === 404) refreshAfter('updateDebt', queryClient);
        throw error;
      }
    },
    refreshes({transactionId, transactionDetail: {transaction}}) {
      const isDebt = Number(transaction.transactionStatusId) === TransactionStatus.PENDING;
      // A debt that is now paid leaves the lists of debts, and a new amount can bring back one that was paid off.
      const {isPending, isByDebt} = getStored(transactionId)?.transaction ?? {};
      return isDebt || isPending || isByDebt ? 'updateDebt' : 'updateTransaction';
    },
  });

  return {updateTransaction: write, isLoading: isWriting, isError};
}
