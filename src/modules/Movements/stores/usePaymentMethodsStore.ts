import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';

/** The ways to pay in the store's country. */
export const usePaymentMethodsStore = () => ({paymentMethods: usePaymentMethods()});
