import type {StoreContact} from '@/modules/Contact/types';
import type {SaleFormInput} from '@/modules/Transactions/components/SaleForm/saleSchema';
import type {DetailedTransaction} from '@/modules/Transactions/types';

interface StoredSale {
  transaction: DetailedTransaction;
  contact?: StoreContact;
}

/** What the form of a recorded sale starts with. */
export function getInitialFormData({transaction, contact}: StoredSale): SaleFormInput {
  const {contactId, contactName, discount, originalAmount} = transaction;

  return {
    transactionStatus: transaction.transactionStatusId,
    saleDate: transaction.date,
    amount: Number(originalAmount.toFixed(2)),
    customer: contact ?? (contactId ? {id: contactId, name: contactName ?? ''} : undefined),
    paymentMethod: transaction.paymentTypeId,
    concept: transaction.description,
    // The stored percentage is rounded.
    discountPercentage: discount > 0 ? (discount / originalAmount) * 100 : transaction.discountPercentage,
    discountAmount: discount || undefined,
  };
}
