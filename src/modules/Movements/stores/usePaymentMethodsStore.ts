import {create} from 'zustand';
import type {PaymentMethodEntry} from '@/modules/Transactions/hooks/usePaymentMethods';

interface PaymentMethodsState {
  paymentMethods: PaymentMethodEntry[];
  setPaymentMethods(paymentMethods: PaymentMethodEntry[]): void;
}

/** The ways to pay in the store's country. */
export const usePaymentMethodsStore = create<PaymentMethodsState>((set) => ({
  paymentMethods: [],
  setPaymentMethods: (paymentMethods) => set({paymentMethods}),
}));
