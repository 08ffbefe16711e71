import type {PaymentMethodEntry} from '@/modules/Transactions/hooks/usePaymentMethods';

interface PaidBy {
  paymentTypeId?: number;
  paymentMethods: Pick<PaymentMethodEntry, 'id' | 'name'>[];
}

/** The name of how something was paid; empty for a way that the store's country doesn't have. */
export const getPaymentMethod = ({paymentTypeId, paymentMethods}: PaidBy) =>
  paymentMethods.find(({id}) => id === paymentTypeId)?.name ?? '';
