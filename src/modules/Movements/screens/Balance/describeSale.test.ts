/*
 * Runs describeSale over a table of sales, comparing icon, status and look as one ordered triple
 * and the rejected flag on its own. A tuple under `is` gives status, payment type, origin and part
 * payment in that order, and the last two may be left out.
 */
import {
  TransactionOrigin,
  TransactionPaymentType,
  TransactionStatus,
} from '@/modules/Transactions/transactionEnumerations';
import {describeSale} from './describeSale';

const {PAID, PENDING, IN_PROGRESS, REJECTED} = TransactionStatus;
const {CASH, PAYMENT_LINK, M_POS} = TransactionPaymentType;
const {APP, SHOP} = TransactionOrigin;

// The part payment is PENDING and by terminal, yet expects coins and green, which shows that it
// outranks both status and payment type.
it.each([
  {sale: 'in cash', is: [PAID, CASH], shows: ['CashIcon', 'deliveryPaid', 'green']},
  {sale: 'from the shop', is: [PAID, CASH, SHOP], shows: ['ShopIcon', 'deliveryPaid', 'green']},
  {sale: 'paid in part', is: [PENDING, M_POS, APP, true], shows: ['CoinsIcon', 'deliveryPaid', 'green']},
  {sale: 'by terminal', is: [PAID, M_POS], shows: ['DataphoneIcon', 'deliveryPaid', 'green']},
  {sale: 'running on the terminal', is: [IN_PROGRESS, M_POS], shows: ['DataphoneIcon', 'inProgress', 'grey']},
  {sale: 'by refused card', is: [REJECTED, M_POS], shows: ['DataphoneIcon', 'mPosFailStatus', 'grey'], struck: true},
  {sale: 'with a link sent', is: [PENDING, PAYMENT_LINK], shows: ['PaymentLink', 'inProgress', 'amber']},
  {sale: 'with a link in use', is: [IN_PROGRESS, PAYMENT_LINK], shows: ['PaymentLink', 'inProgress', 'amber']},
  {sale: 'with a link refused', is: [REJECTED, PAYMENT_LINK], shows: ['PaymentLink', 'fail', 'grey'], struck: true},
] as const)('a sale $sale', ({is, shows, struck = false}) => {
  // Short tuples are filled up here: [PAID, CASH] is tested as [PAID, CASH, APP, false].
  const [transactionStatusId, paymentTypeId, originId = APP, isPartialPayment = false] = is;
  const {icon, status, look, isRejected} = describeSale({
    transactionStatusId,
    paymentTypeId,
    originId,
    isPartialPayment,
  });
  expect([icon, status, look]).toEqual(shows);
  expect(isRejected).toBe(struck);
});
