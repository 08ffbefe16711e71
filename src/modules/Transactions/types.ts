import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import type {
  DeliveryType,
  ExpenseCategoryType,
  SpendCategoryKey,
  TransactionSource,
  TransactionStatus,
  TransactionType,
} from './transactionEnumerations';
import type {Instant} from './utils/toMilliseconds';

/** A recorded sale, expense or, in a list, payment of a debt. */
export interface Transaction {
  id: string;
  uid?: string;
  date: Date;
  description: string;
  /** What was charged, after any discount. */
  value: number;
  lastReminder?: number | string | null;
  /** What the card terminal said of the payment. */
  paymentsData: Record<string, unknown> | null;
  isOffline: boolean;
  /** The store's running number. */
  transactionCount: number;
  orderAddress?: string | null;
  deliveryPrice?: number | null;
  createdAt?: Date;
  updatedAt?: Date;
  deletedAt?: Date;
  userId: string;
  storeId: string;
  paymentTypeId: number;
  transactionStatusId: TransactionStatus;
  transactionTypeId: TransactionType;
  originId: number;
  /** The client of a sale, the supplier of an expense. */
  contactId?: string | null;
  contactName?: string | null;
  deliveryTypeId?: DeliveryType | null;
  spendCategoryId?: string | null;
  source?: TransactionSource | null;
  /** In a list, a payment names here the transaction that it pays. */
  transactionId?: string;
  isPartialPayment?: boolean;
}

export interface DetailedTransaction extends Transaction {
  /** The name of the category's text. */
  spendCategoryKey?: SpendCategoryKey;
  isExpense: boolean;
  isSale: boolean;
  isPending: boolean;
  isPaid: boolean;
  productsCount?: number;
  hasProducts: boolean;
  /** Sold or bought on credit, also once it is paid. */
  isByDebt: boolean;
  /** Too old to be changed. */
  canNotEdit: boolean;
  /** The total of the lines, before any discount. */
  totalProducts?: number;
  /** What the discount took off, in money. */
  discount: number;
  /** From 0 to 100. */
  discountPercentage?: number;
  tip?: number;
  deliveryCost?: number;
  taxValue: number;
  /** The amount before any discount. */
  originalAmount: number;
}

/** A line of a recorded transaction: a product or, with a `variantId`, a combination. */
export type TransactionProduct = SelectedProduct &
  Partial<Pick<SelectedVariant, 'variantId' | 'productName' | 'quantity'>> & {
    /** The name of a combination with that of its product. */
    nameComplete?: string;
  };

export interface TransactionDiscount {
  id: string;
  name: string;
  /** A fraction of the amount before discount: 0.1 is 10 %. */
  value: number;
}

/** The app makes no tax lines; it hands them back as they came. */
export interface TransactionTax {
  /** A fraction of what was charged for the lines. */
  value?: number;
}

export interface TransactionDetailResponse {
  transaction: DetailedTransaction;
  /** Products and combinations together. */
  products?: TransactionProduct[];
  variants?: SelectedVariant[];
  discounts?: TransactionDiscount[];
  tip?: {value: number};
  deliveryCost?: {value: number};
  taxes?: TransactionTax[];
  isEditable?: boolean;
}

/** What the sale and expense forms say of a transaction. */
export interface TransactionFields {
  transactionTypeId: TransactionType;
  transactionStatusId: TransactionStatus;
  paymentTypeId: number;
  value: number;
  date: Instant;
  description: string;
  contactId?: string | null;
  spendCategoryId?: string;
}

/** A sale or expense as it is recorded. */
export interface TransactionData {
  transaction: TransactionFields;
  products?: SelectedProduct[];
  variants?: SelectedVariant[];
  discounts?: TransactionDiscount[];
}

export interface BalanceTotals {
  salesTotal?: number;
  expensesTotal?: number;
  balanceTotal?: number;
}

/** A way to pay, as the user reads it. */
export interface NamedPaymentMethod {
  id: number;
  name: string;
}

/** What a new expense is for from the start. */
export interface ExpenseCategoryPreset {
  id: ExpenseCategoryType;
  /** The user can't choose another category. */
  disabled: boolean;
}

/** 1 is paid, 2 on credit. */
export type PaidOrCredit = 1 | 2;

export interface PosTransactionData {
  id: string;
  storeId: string;
  userId: string;
  value: number | string;
  /** JSON with the number of the card terminal. */
  paymentsData: string;
}
