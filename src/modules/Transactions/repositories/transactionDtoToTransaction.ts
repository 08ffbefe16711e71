import {roundAmount} from 'native-ui-kit/money/decimalText';
import {addUpLines} from '@/modules/Cart/addUpLines';
import type {SelectedVariant} from '@/modules/Cart/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {
  spendCategoryIdToSpendCategoryMap,
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {
  DetailedTransaction,
  Transaction,
  TransactionDetailResponse,
  TransactionProduct,
} from '@/modules/Transactions/types';
import {calculateDiscount} from '@/modules/Transactions/utils/calculateDiscount';
import {calculateTaxValue} from '@/modules/Transactions/utils/calculateTaxValue';

type Converted = 'date' | 'paymentsData' | 'isOffline' | 'transactionCount' | 'createdAt' | 'updatedAt' | 'deletedAt';

export interface TransactionDto extends Omit<Transaction, Converted> {
  /** Epoch milliseconds. */
  date: number | string;
  paymentsData?: string | null;
  isOffline?: boolean | number;
  transactionCount: number | string;
  createdAt?: string;
  updatedAt?: string;
  deletedAt?: string | null;
  tip?: unknown;
}

export interface TransactionDetailDto extends Omit<TransactionDetailResponse, 'transaction'> {
  transaction: TransactionDto;
}

export function safeParse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

const readDate = (text?: string | null) => (text ? new Date(text) : undefined);

export function transactionDtoToTransaction({tip, ...dto}: TransactionDto): Transaction {
  return {
    ...dto,
    date: new Date(Number(dto.date)),
    paymentsData: dto.paymentsData ? safeParse(dto.paymentsData) : null,
    isOffline: Boolean(dto.isOffline),
    transactionCount: Number(dto.transactionCount),
    createdAt: readDate(dto.createdAt),
    updatedAt: readDate(dto.updatedAt),
    deletedAt: readDate(dto.deletedAt),
  };
}

export function transactionDtoToTransactionDetail(dto: TransactionDetailDto): DetailedTransaction {
  const {products, discounts, taxes = [], tip, deliveryCost, isEditable} = dto;
  const transaction = transactionDtoToTransaction(dto.transaction);
  const {value = 0, transactionTypeId, transactionStatusId, spendCategoryId} = transaction;

  const hasProducts = Boolean(products?.length);
  const totalProducts = products && addUpLines('price', products);
  const {discountAmount, discountPercentage} = calculateDiscount({
    discounts,
    totalAmount: hasProducts ? (totalProducts ?? 0) : value,
    hasProducts,
    charged: value,
  });
  const saleValueWithDiscount = hasProducts ? roundMoney((totalProducts ?? 0) - discountAmount) : 0;

  return {
    ...transaction,
    spendCategoryKey: spendCategoryId ? spendCategoryIdToSpendCategoryMap[spendCategoryId] : undefined,
    isExpense: transactionTypeId === TransactionType.SPENDING,
    isSale: transactionTypeId === TransactionType.SALE,
    isPending: transactionStatusId === TransactionStatus.PENDING,
    isPaid: transactionStatusId === TransactionStatus.PAID,
    productsCount: products?.length,
    hasProducts,
    isByDebt: transaction.paymentTypeId === TransactionPaymentType.DEBT,
    canNotEdit: !isEditable,
    totalProducts,
    discount: discountAmount,
    ...(discountPercentage && {discountPercentage: roundAmount(discountPercentage * 100)}),
    tip: tip?.value,
    deliveryCost: deliveryCost?.value,
    ...calculateTaxValue({saleValueWithDiscount, taxes}),
    originalAmount: hasProducts ? (totalProducts ?? 0) : roundMoney(value + discountAmount),
  };
}

/** All lines in one list: combinations may stand only in their own. */
function joinLines(products?: TransactionProduct[], variants: SelectedVariant[] = []) {
  const listed = new Set(products?.map(({variantId}) => variantId));
  const missing = variants.filter(({variantId}) => !listed.has(variantId));
  if (missing.length === 0) return products;
  return [...(products ?? []), ...missing.map((line) => ({...line, id: line.variantId, amount: line.quantity}))];
}

export function readDetail(dto: TransactionDetailDto): TransactionDetailResponse {
  const detail = {...dto, products: joinLines(dto.products, dto.variants)};
  return {...detail, transaction: transactionDtoToTransactionDetail(detail)};
}
