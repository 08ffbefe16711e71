/*
 * Turns four fields of a sale into an icon name, a status key, a look and two flags, without state
 * or hooks. The conditions are worked out first, then three small choosers return at their first
 * match, so the order of their checks decides which trait wins.
 */
import {
  TransactionOrigin,
  TransactionPaymentType,
  TransactionStatus,
} from '@/modules/Transactions/transactionEnumerations';
import type {Transaction} from '@/modules/Transactions/types';

const {PAID, PENDING, IN_PROGRESS, REJECTED} = TransactionStatus;
const {PAYMENT_LINK, M_POS} = TransactionPaymentType;

type Sale = Pick<Transaction, 'transactionStatusId' | 'paymentTypeId' | 'originId' | 'isPartialPayment'>;

/** What a row says of a sale by its icon, its colours and a word. */
export function describeSale({transactionStatusId, paymentTypeId, originId, isPartialPayment}: Sale) {
  const isLink = paymentTypeId === PAYMENT_LINK;
  const isTerminal = paymentTypeId === M_POS;
  const isFromShop = originId === TransactionOrigin.SHOP;
  // A part payment counts as paid whatever its status, so a REJECTED one still gets 'deliveryPaid'
  // and isn't marked as rejected.
  const isPaid = isPartialPayment || transactionStatusId === PAID;
  const isRejected = !isPaid && transactionStatusId === REJECTED;
  const isRunning = transactionStatusId === IN_PROGRESS;
  const isLinkWaiting = isLink && (isRunning || transactionStatusId === PENDING);

  const chooseIcon = () => {
    if (isPartialPayment) return 'CoinsIcon';
    if (isTerminal) return 'DataphoneIcon';
    if (isLink) return 'PaymentLink';
    return isFromShop ? 'ShopIcon' : 'CashIcon';
  };

  // A sale that meets no case, such as a PENDING one in cash, gets undefined here.
  const chooseStatus = () => {
    if (isPaid) return 'deliveryPaid';
    if (isRejected) return isLink ? 'fail' : 'mPosFailStatus';
    if (isLinkWaiting || (isTerminal && isRunning)) return 'inProgress';
  };

  const chooseLook = () => {
    // The shop outranks a waiting link: a PENDING link sale from the shop is green, not amber.
    if (isPaid || isFromShop) return 'green';
    return isLinkWaiting ? 'amber' : 'grey';
  };

  return {icon: chooseIcon(), status: chooseStatus(), look: chooseLook(), isRejected, isFromShop} as const;
}
