import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

const {PAID, PENDING, IN_PROGRESS, NEW} = TransactionStatus;
const RUNNING: number[] = [PENDING, IN_PROGRESS, NEW];

/** How a charge by card terminal went. While it may still succeed it doesn't count as denied, or it is charged twice. */
export function getChargeStatus(transactionStatusId: number) {
  if (transactionStatusId === PAID) return 'approved';
  return RUNNING.includes(transactionStatusId) ? 'pending' : 'denied';
}
