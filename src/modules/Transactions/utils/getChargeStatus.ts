import {TransactionStatusOptions} from 'native-ui-kit/cards/receiptRows';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

const {PAID, PENDING, IN_PROGRESS, NEW} = TransactionStatus;
const RUNNING: number[] = [PENDING, IN_PROGRESS, NEW];

const {approved, denied, pending} = TransactionStatusOptions;
export const TransactionReceiptStatus = {Approved: approved, Denied: denied, Pending: pending} as const;

/** How a charge by card terminal went. While it may still succeed it doesn't count as denied, or it is charged twice. */
export function getChargeStatus(transactionStatusId: number) {
  if (transactionStatusId === PAID) return TransactionReceiptStatus.Approved;
  return RUNNING.includes(transactionStatusId) ? TransactionReceiptStatus.Pending : TransactionReceiptStatus.Denied;
}
