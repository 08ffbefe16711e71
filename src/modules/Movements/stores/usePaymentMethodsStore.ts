import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';

/** The ways to pay in the store's country, to choose from or to look up by id. */
export const usePaymentMethodsStore = () => ({paymentMethods: usePaymentMethods()});
