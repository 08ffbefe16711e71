import type {ViewName, ViewNode} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {walletBankInformation, walletEditBankInformationView} from './bankAccount';
import {walletNegativeEntryDetail, walletTransactionDetail} from './entryDetails';
import {walletHome} from './home';
import {walletSeeMoreOptions} from './moreOptions';
import {walletDisbursementDetail, walletDisbursementOnDemandDetail} from './payoutDetail';
import {walletBankInformationCard, walletConsignmentHistory} from './payoutHistory';
import {walletMoneyFlow} from './recharge';
import {walletInformationMpos} from './terminalCredentials';
import {walletVerifyDisbursement} from './verifyPayout';
import type {ViewContext} from './ViewContext';

type StoreView = Exclude<ViewName, 'walletCreditApplication'>;

export const storeViews: Record<StoreView, (context: ViewContext) => ViewNode | Promise<ViewNode>> = {
  walletHome,
  walletSeeMoreOptions,
  walletConsignmentHistory,
  walletBankInformationCard,
  walletTransactionDetail,
  walletNegativeEntryDetail,
  walletDisbursementDetail,
  walletDisbursementOnDemandDetail,
  walletBankInformation,
  walletEditBankInformationView,
  walletInformationMpos,
  walletMoneyFlow,
  walletVerifyDisbursement,
};
