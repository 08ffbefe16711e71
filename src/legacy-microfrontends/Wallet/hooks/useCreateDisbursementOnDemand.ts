import {createServiceHook} from '../services/createServiceHook';
import type {QuickPayoutResult} from '../services/types';
import type {ModalState} from './useModalState';

interface PayoutRequest extends QuickPayoutResult {
  successfulCreateDisbursement: ModalState<QuickPayoutResult>;
  errorCreateDisbursement: ModalState<QuickPayoutResult>;
  /** The same for every try of one payout. */
  key: string;
}

/** Sends the pending money to the bank. How that went, one of the two modals says. */
export const useCreateDisbursementOnDemand = createServiceHook(async ({api, session}, request: PayoutRequest) => {
  const {successfulCreateDisbursement, errorCreateDisbursement, key, totalDisbursement, subTotalDisbursement} = request;
  const storeId = session.store.id;
  const path = `/wallet/disbursements/generate-on-demand?storeId=${encodeURIComponent(storeId)}`;
  const result = await api.orchestrator.post(path, {storeId, userId: session.user.id}, {key}).then(
    () => successfulCreateDisbursement,
    () => errorCreateDisbursement,
  );
  void result.open({totalDisbursement, subTotalDisbursement});
});
