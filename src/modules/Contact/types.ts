/** Keys of the two lists of the Debts tab. */
export const DebtTabs = {
  debtsReceivable: 'DEBTS_RECEIVABLE',
  debtsPayable: 'DEBTS_PAYABLE',
} as const;
export type DebtTabs = (typeof DebtTabs)[keyof typeof DebtTabs];

export const ReminderType = {SMS: 'SMS', WHATSAPP: 'WHATSAPP'} as const;
export type ReminderType = (typeof ReminderType)[keyof typeof ReminderType];

export const ContactTransactionType = {DEBTS: 'debts', PAYMENTS: 'payments'} as const;
export type ContactTransactionType = (typeof ContactTransactionType)[keyof typeof ContactTransactionType];

export interface StoreContact {
  id: string;
  name: string;
  phone: string;
  countryId: number;
  documentTypeId?: number;
  document?: string;
  comments?: string;
  /** 1 is a client, 2 a supplier. */
  contactTypeId: number;
}

/** The pending debts of one contact. */
export interface ContactDebtsGroup {
  contactId: string;
  contactName?: string;
  amount: number | string;
  date?: number | string;
  transactionCount: number;
  contact?: StoreContact;
}

/** What clients owe the store and what the store owes suppliers. Readers take a missing field as 0. */
export interface DebtsBalance {
  salesDebts?: number | string;
  clientsCount?: number;
  clientsTransactionsCount?: number;
  spendingDebts?: number | string;
  providersCount?: number;
  providersTransactionsCount?: number;
}

/** One contact's debts and what was paid of them; the difference is still to be paid. */
export interface ContactDebtsBalance {
  debts: number;
  payments: number;
  debtsCount: number;
  paymentsCount: number;
}

/** A debt of a contact, or a payment made on one. */
export interface ContactTransaction {
  id: string;
  transactionId: string;
  transactionTypeId: number;
  /** Epoch milliseconds. */
  date: number | string;
  description: string;
  value: number;
  /** What is still to be paid; payments have none. */
  debt?: number;
  partialPayments?: number;
  paymentTypeId?: number;
  /** What an expense was for. */
  spendCategoryId?: string | null;
}

/** Money received or paid on a sale or an expense on credit. */
export interface TransactionPayment {
  id: string;
  value: number;
  /** Epoch milliseconds. */
  date: number;
  description: string;
  transactionId: string;
  userId: string;
  paymentTypeId: number;
  isOffline: boolean;
  createdAt: Date;
  /** Not too old to be changed; where a payment doesn't say so, it goes by its sale or expense. */
  isEditable?: boolean;
}
