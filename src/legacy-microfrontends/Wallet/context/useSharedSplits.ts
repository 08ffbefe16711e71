import {useSession} from '@/modules/core/session/SessionContext';
import {useSplitIO} from '../hooks/useSplitIO';
import * as FLAGS from './flagNames';

/** Which parts of the wallet are switched on. */
export function useSharedSplits() {
  const trafficTypeId = useSession().store?.id;

  return {
    showWalletDisbursementsTab: useSplitIO({treatmentName: FLAGS.WALLET_DISBURSEMENT_ON_DEMAND, trafficTypeId}),
    showReportBanner: useSplitIO({treatmentName: FLAGS.WALLET_SHOW_REPORT_BANNER, trafficTypeId}),
    isGamificationBetaTester: useSplitIO({treatmentName: FLAGS.GAMIFICATION_MODULE_BETA_TESTER, trafficTypeId}),
    showCreditApplication: useSplitIO({treatmentName: FLAGS.WALLET_SHOW_CREDIT_APPLICATION, trafficTypeId}),
    showNewActiveServicePOS: useSplitIO({treatmentName: FLAGS.WALLET_SHOW_NEW_POS_ACTIVATION_FLOW}),
    showMoneyFlowBanner: useSplitIO({treatmentName: FLAGS.wallet_show_moneyflow_banner}),
    showEditBankInfo: useSplitIO({treatmentName: FLAGS.SHOW_EDIT_BANK_INFO}),
  };
}
