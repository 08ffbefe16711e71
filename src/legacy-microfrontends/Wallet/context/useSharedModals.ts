import type {ReactNode} from 'react';
import type {GlobalAlertOptions} from '../alert/AlertBanner';
import {useModalState} from '../hooks/useModalState';
import type {BagRecharge, QuickPayoutResult, ReportRange} from '../services/types';

/** Whether each drawer and modal of the wallet is open, and with what. */
export const useSharedModals = () => ({
  rechargeErrorModal: useModalState<Partial<BagRecharge>>(),
  posActivationDrawer: useModalState(),
  rechargeBagActivation: useModalState(),
  creditApplicationDrawer: useModalState(),
  errorCreateDisbursement: useModalState<QuickPayoutResult>(),
  successfulRechargeModal: useModalState<Partial<BagRecharge>>(),
  disbursementOnDemandDrawer: useModalState(),
  successfulCreateDisbursement: useModalState<QuickPayoutResult>(),
  globalDrawer: useModalState<{content?: ReactNode}>(),
  disbursementOnDemandErrorDrawer: useModalState(),
  globalAlert: useModalState<GlobalAlertOptions>(),
  sendReportEmailDrawer: useModalState<{range: ReportRange}>(),
});
