import {numericEnum} from '@/modules/core/tables/numericEnum';

export const TransactionPaymentType = numericEnum({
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
  D_LOCAL: 10,
  ONLINE_PAYMENTS: 11,
  /** Paid on the card terminal. */
  M_POS: 12,
  NEQUI: 13,
  DAVIPLATA: 14,
  DIVIDED_ACCOUNTS: 15,
});
