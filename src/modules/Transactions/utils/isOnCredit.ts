import {TransactionPaymentType, TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

/** Sold or bought on credit. What was paid off since still is: its payments belong to the contact. */
export const isOnCredit = (status: TransactionStatus, paymentTypeId: number) =>
  status === TransactionStatus.PENDING || paymentTypeId === TransactionPaymentType.DEBT;
