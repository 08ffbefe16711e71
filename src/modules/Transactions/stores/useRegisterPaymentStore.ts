import {create} from 'zustand';
import {onStoreLeave} from '@/modules/core/session/onStoreLeave';
import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';

interface RegisterPaymentState {
  paymentMethod: number;
  amount?: number;
  setPaymentMethod(paymentMethod: number): void;
  setAmount(amount?: number): void;
  reset(): void;
}

/** What the client pays at once of a new sale on credit. */
export const useRegisterPaymentStore = create<RegisterPaymentState>((set, _get, store) => ({
  paymentMethod: TransactionPaymentType.CASH,
  setPaymentMethod: (paymentMethod) => set({paymentMethod}),
  setAmount: (amount) => set({amount}),
  reset: () => set(store.getInitialState(), true),
}));

onStoreLeave(() => useRegisterPaymentStore.getState().reset());
