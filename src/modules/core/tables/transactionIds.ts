/** The state of a transaction, as `transactionStatusId`. */
export const transactionStatusIds = {
  PAID: 1,
  /** Sold or bought on credit: a debt. */
  PENDING: 2,
  IN_PROGRESS: 3,
  DELETED: 4,
  NEW: 5,
  REJECTED: 6,
} as const;

/** How a transaction was paid, as `paymentTypeId`. */
export const paymentTypeIds = {
  CASH: 1,
  CARD: 2,
  CHECK: 3,
  BANK_TRANSFER: 4,
  OTHER: 5,
  /** Sold or bought on credit. */
  DEBT: 6,
  PAYMENT_LINK: 7,
  AGAINST_DELIVERY: 8,
  PAYMENT_AGREEMENT: 9,
  ONLINE_PAYMENTS: 11,
  /** Paid on the card terminal. */
  M_POS: 12,
} as const;
