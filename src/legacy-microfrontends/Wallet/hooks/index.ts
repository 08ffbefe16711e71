// One hook for each request of the wallet, and what its screens take beside them. Where the back end draws a page (see
// `views`), the hook with its data stands ready for the page's built-in form.
export {useGetGames} from './useGetGames';
export {useGetFirstTimes} from './useGetFirstTimes';
export {useGetWalletTransactions} from './useGetWalletTransactions';
export {useGetDisbursements} from './useGetDisbursements';
export {useGetDisbursementDetail} from './useGetDisbursementDetail';
export {useSendReportEmail} from './useSendReportEmail';
export {useGetBankInformation} from './useGetBankInformation';
export {useSaveBankInformation} from './useSaveBankInformation';
export {useGetInformationMpos} from './useGetInformationMpos';
export {useGetPOSUrl} from './useGetPOSUrl';
export {useRechargeBag} from './useRechargeBag';
export {useGetBagBalance} from './useGetBagBalance';
export {useGetPaymentsParams} from './useGetPaymentsParams';
export {useGetInformationMoneyFlow} from './useGetInformationMoneyFlow';
export {useGetNegativeEntryDetail} from './useGetNegativeEntryDetail';
export {useGetDisbursementsOnDemand} from './useGetDisbursementsOnDemand';
export {useGetFailedDisbursementsFlag} from './useGetFailedDisbursementsFlag';
export {useCreateDisbursementOnDemand} from './useCreateDisbursementOnDemand';
export {useGetAvailableRechargeBalance} from './useGetAvailableRechargeBalance';
export {useModalState} from './useModalState';
export {useSplitIO} from './useSplitIO';
export {useBackPress} from '@/modules/core/navigation/useBackPress';
export {
  GAMIFICATION_MODULE_BETA_TESTER,
  SHOW_EDIT_BANK_INFO,
  showSalesByShipment,
  WALLET_SHOW_NEW_POS_ACTIVATION_FLOW,
  wallet_show_moneyflow_banner,
} from '../context/flagNames';
