import type {StoreContact} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {SaleFormInput} from '@/modules/Transactions/components/SaleForm/saleSchema';
import type {DetailedTransaction, TransactionDiscount} from '@/modules/Transactions/types';

interface StoredSale {
  transaction: DetailedTransaction;
  contact?: StoreContact;
  discounts?: TransactionDiscount[];
}

/** What the form of a recorded sale starts with. */
export function getInitialFormData({transaction, contact, discounts = []}: StoredSale): SaleFormInput {
  const {contactId, contactName, discount, discountPercentage, originalAmount} = transaction;
  // The stored percentage is rounded, and may come to less than the money that was typed.
  const isExact = !discount || roundMoney((originalAmount * (discountPercentage ?? 0)) / 100) === discount;

  return {
    transactionStatus: transaction.transactionStatusId,
    saleDate: transaction.date,
    amount: originalAmount,
    customer: contact ?? (contactId ? {id: contactId, name: contactName ?? ''} : undefined),
    paymentMethod: transaction.paymentTypeId,
    concept: transaction.description,
    discountPercentage: isExact ? discountPercentage : (discount / originalAmount) * 100,
    discountAmount: discount || undefined,
    recordedPrice: {value: transaction.value, discounts},
  };
}
