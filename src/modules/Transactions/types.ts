export interface Transaction {
  id: string;
  value: number;
  description?: string;
  contactId?: string;
  /** In a list, a payment names here the transaction that it pays. */
  transactionId?: string;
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
