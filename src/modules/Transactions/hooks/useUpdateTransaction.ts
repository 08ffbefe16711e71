import {useQueryClient} from '@tanstack/react-query';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {readDetail, type TransactionDto} from '@/modules/Transactions/repositories/transactionDtoToTransaction';
import {
  transactionToSaveTransactionDto,
  type TransactionChanges,
} from '@/modules/Transactions/repositories/transactionToSaveTransactionDto';
import {updateTransaction} from '@/modules/Transactions/repositories/useCases';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionDetailResponse, TransactionDiscount, TransactionFields} from '@/modules/Transactions/types';
import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';
import {isLessThanPaid} from '@/modules/Transactions/utils/isLessThanPaid';
import {useDescribeFields} from './useDescribeFields';

export interface EditedFields {
  /** What the form edits; the rest stays as it is stored. */
  transaction: Partial<TransactionFields>;
  products?: SelectedProduct[];
  variants?: SelectedVariant[];
  /** An empty list takes the discount away, an absent one leaves it. */
  discounts?: TransactionDiscount[];
}

interface EditedTransaction {
  transactionId: string;
  transactionDetail: EditedFields;
  /** The same as the user saw it before he changed anything. */
  seen: EditedFields;
}

/** Lays what a form holds over the stored transaction. */
function layOver(
  stored: TransactionDetailResponse | undefined,
  {transaction, products = [], variants = [], discounts}: EditedFields,
): TransactionChanges {
  const storedProducts = stored?.products?.filter(({variantId}) => !variantId);
  return {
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
}

export function useUpdateTransaction() {
  const queryClient = useQueryClient();
  const describeFields = useDescribeFields();
  const getStored = (transactionId: string) =>
    queryClient.getQueryData<TransactionDetailResponse>(['get-transaction-detail', transactionId]);

  /** On a slow line the user may look at it, or change it again, before it comes in anew. */
  const showSaved = (transactionId: string, changed: TransactionChanges) => {
    const transaction = transactionToSaveTransactionDto(changed).transaction as TransactionDto;
    queryClient.setQueryData<TransactionDetailResponse>(
      ['get-transaction-detail', transactionId],
      (detail) => detail && readDetail({...detail, ...changed, transaction}),
    );
  };

  const {write, isWriting, isError} = useWrite({
    async run({transactionId, transactionDetail, seen}: EditedTransaction, {change}) {
      const stored = getStored(transactionId);
      const transaction = layOver(stored, transactionDetail);
      try {
        await change(
          'transaction',
          {
            before: transactionToSaveTransactionDto(layOver(stored, seen)),
            after: transactionToSaveTransactionDto(transaction),
            describe: ({transaction: fields, products, variants}) => [
              // One of the lists may be as it was.
              (products || variants) &&
                generateProductDescription({
                  products: products ?? seen.products ?? [],
                  variants: variants ?? seen.variants,
                }),
              ...describeFields(fields),
            ],
          },
          ({was}, key) => updateTransaction(apiTransactionsRepository)({transactionId, transaction, was}, key),
        );
      } catch (error) {
        // The form says what is wrong once it knows the payments that somebody else has recorded. Nothing else of a
        // refused change is fetched again.
        if (isLessThanPaid(error)) {
          void queryClient.invalidateQueries({queryKey: ['get-transaction-payment', transactionId]});
        }
        throw error;
      }
      showSaved(transactionId, transaction);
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
