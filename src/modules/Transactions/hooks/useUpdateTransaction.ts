import {useMutation, useQueryClient} from '@tanstack/react-query';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import type {SelectedProduct, SelectedVariant} from '@/modules/Inventory/selection/selectedLines';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {updateTransaction as update} from '@/modules/Transactions/repositories/useCases';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionDetailResponse, TransactionDiscount, TransactionFields} from '@/modules/Transactions/types';

interface EditedTransaction {
  /** What the form edits; the rest stays as it is stored. */
  transaction: Partial<TransactionFields>;
  products?: SelectedProduct[];
  variants?: SelectedVariant[];
  /** An empty list takes the discount away, an absent one leaves it. */
  discounts?: TransactionDiscount[];
}

export function useUpdateTransaction() {
  const queryClient = useQueryClient();
  const {mutateAsync, isPending, isError} = useMutation({
    networkMode: 'always',
    mutationFn: update(apiTransactionsRepository),
  });

  async function updateTransaction({
    transactionDetail: {transaction, products = [], variants = [], discounts},
    transactionId,
  }: {
    transactionDetail: EditedTransaction;
    transactionId: string;
  }) {
    const queryKey = ['get-transaction-detail', transactionId];
    const stored = queryClient.getQueryData<TransactionDetailResponse>(queryKey);
    const storedProducts = stored?.products?.filter(({variantId}) => !variantId);

    await mutateAsync({
      transactionId,
      transaction: {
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
      },
    });

    void queryClient.invalidateQueries({queryKey});
    // A debt that is now paid leaves the lists of debts too.
    const isDebt = Number(transaction.transactionStatusId) === TransactionStatus.PENDING;
    refreshAfter(isDebt || stored?.transaction.isPending ? 'updateDebt' : 'updateTransaction', queryClient);
  }

  return {updateTransaction, isLoading: isPending, isError};
}
