import {numericEnum, type NumberOf} from '@/modules/core/tables/numericEnum';

/** The kinds of rows in the wallet's lists and details. */
export const WalletItemType = {
  /** A sale on its way to the store. */
  TRANSACTIONS: 'TRANSACTIONS',
  /** A payout sent to the store's bank account. */
  CONSIGNMENTS: 'CONSIGNMENTS',
  /** Taken from the store's money, such as a commission. */
  NEGATIVE_ENTRY: 'NEGATIVE_ENTRY',
  /** A sale inside a payout. The back end spells it so. */
  DISBURMENT_DETAIL: 'DISBURMENT_DETAIL',
  /** A charge inside a payout. */
  DISBURSEMENT_DETAIL_NEGATIVE: 'DISBURSEMENT_DETAIL_NEGATIVE',
  /** Declined by the card terminal. */
  TRANSACTION_FAILURE: 'TRANSACTION_FAILURE',
} as const;
export type WalletItemType = keyof typeof WalletItemType;

/** How far the money of an entry has come on its way to the store. */
export const WalletTransactionEntryStatus = numericEnum({created: 1, selected: 2, sent: 3, paid: 4, failed: 5});
export type WalletTransactionEntryStatus = NumberOf<typeof WalletTransactionEntryStatus>;

export const WalletTransactionEntryOrigin = {
  SALE: 'SALE',
  REVIEW: 'REVIEW',
  MY_EARNINGS: 'MY_EARNINGS',
  REVIEW_APPROVED: 'REVIEW_APPROVED',
  DISBURSEMENT_ON_DEMAND: 'DISBURSEMENT_ON_DEMAND',
} as const;
export type WalletTransactionEntryOrigin = keyof typeof WalletTransactionEntryOrigin;

export const TransactionGroupStatus = {
  APPROVED: 'APPROVED',
  DECLINED: 'DECLINED',
  NEGATIVE_ENTRY: 'negativeEntry',
} as const;
export type TransactionGroupStatus = (typeof TransactionGroupStatus)[keyof typeof TransactionGroupStatus];

export const setItemType = {
  [TransactionGroupStatus.APPROVED]: WalletItemType.TRANSACTIONS,
  [TransactionGroupStatus.DECLINED]: WalletItemType.TRANSACTION_FAILURE,
  [TransactionGroupStatus.NEGATIVE_ENTRY]: WalletItemType.NEGATIVE_ENTRY,
};

/** The services that bring a store money. */
export const SERVICE_TYPES = {POS: 'POS', IE: 'EXTRA_INCOME', PAYMENT_LINKS: 'PAYMENT_LINKS'} as const;

/** By which periods the payouts are looked through. */
export const IntervalTypes = {
  DAYS: 'days',
  WEEKS: 'weeks',
  MONTHS: 'months',
  SELECT_MANUALLY: 'select_manually',
} as const;
export type IntervalTypes = (typeof IntervalTypes)[keyof typeof IntervalTypes];
