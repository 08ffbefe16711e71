import {
  useGetFirstTimes,
  useGetInformationMoneyFlow,
  useGetInformationMpos,
  useGetPaymentsParams,
  useGetWalletTransactions,
} from '../hooks';

/** Loaded once for the whole wallet; all but the first wait for somebody to ask. */
export const useSharedServices = () => ({
  firstTimes: useGetFirstTimes(),
  pos: useGetInformationMpos({onMount: false}),
  wallet: useGetWalletTransactions({onMount: false}),
  paymentsParams: useGetPaymentsParams({onMount: false}),
  moneyFlow: useGetInformationMoneyFlow({onMount: false}),
});
