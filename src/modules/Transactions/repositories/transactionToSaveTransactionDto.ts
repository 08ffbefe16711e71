import {isValid} from 'date-fns/isValid';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import type {DetailedTransaction, TransactionDetailResponse} from '@/modules/Transactions/types';
import {toMilliseconds, type Instant} from '@/modules/Transactions/utils/toMilliseconds';

/** A transaction with the edits laid over it; only the edits where its detail was never read. */
export interface TransactionChanges extends Omit<TransactionDetailResponse, 'transaction' | 'products'> {
  transaction: Partial<Omit<DetailedTransaction, 'date'>> & {date?: Instant};
  products: SelectedProduct[];
}

/** Fields that go out as they are. What is worked out from the record stays here. */
const SENT_FIELDS = [
  'id',
  'uid',
  'description',
  'value',
  'lastReminder',
  'transactionCount',
  'orderAddress',
  'deliveryPrice',
  'userId',
  'storeId',
  'paymentTypeId',
  'transactionStatusId',
  'transactionTypeId',
  'originId',
  'contactId',
  'deliveryTypeId',
  'spendCategoryId',
  'tip',
  'source',
  'transactionId',
  'isPartialPayment',
] as const satisfies (keyof DetailedTransaction)[];

const writeDate = (date?: Date) => (isValid(date) ? date?.toISOString() : undefined);

const transactionToTransactionDto = (transaction: TransactionChanges['transaction']) => ({
  ...Object.fromEntries(SENT_FIELDS.map((name) => [name, transaction[name]])),
  date: transaction.date === undefined ? undefined : toMilliseconds(transaction.date),
  paymentsData: transaction.paymentsData ? JSON.stringify(transaction.paymentsData) : undefined,
  isOffline: Boolean(transaction.isOffline),
  createdAt: writeDate(transaction.createdAt),
  updatedAt: writeDate(transaction.updatedAt),
});

const writeStock = (stock?: number) => Number(Number(stock || 0).toFixed(2));
const writeFlag = (flag?: boolean | number | null) => (flag == null ? null : Number(flag));

export const transactionProductsToTransactionProductsDto = (products: SelectedProduct[]) =>
  products.map(({id, ...line}) => ({
    ...line,
    stock: writeStock(line.stock),
    cost: Number(line.cost || 0),
    isOffline: writeFlag(line.isOffline),
    isVisible: writeFlag(line.isVisible),
  }));

export const transactionVariantsToTransactionVariantsDto = (variants?: (SelectedVariant & {id?: string})[]) =>
  variants?.map(({id, ...line}) => ({
    ...line,
    stock: writeStock(line.stock),
    cost: Number(line.cost || 0),
    price: Number(line.price || 0),
  }));

export const transactionToSaveTransactionDto = ({
  transaction,
  products,
  variants = [],
  deliveryCost,
  tip,
  discounts,
  taxes,
}: TransactionChanges) => ({
  transaction: transactionToTransactionDto(transaction),
  products: transactionProductsToTransactionProductsDto(products),
  variants: transactionVariantsToTransactionVariantsDto(variants),
  deliveryCost,
  tip,
  discounts,
  taxes,
});
