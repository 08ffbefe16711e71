import type {NamedPaymentMethod} from '@/modules/Transactions/types';

interface PaidBy {
  paymentTypeId?: number;
  paymentMethods: NamedPaymentMethod[];
}

/** The name of how something was paid; empty for a way that the store's country doesn't have. */
export const getPaymentMethod = ({paymentTypeId, paymentMethods}: PaidBy) =>
  paymentMethods.find(({id}) => id === paymentTypeId)?.name ?? '';
