// Pages of the wallet put together in the app, for whoever has their data at hand. The wallet shows none of them:
// its own `screens` draw the views that the back end sends.
export {Home} from './home/Home';
export {HOME_ROUTES, HomeNavigator} from './home/HomeNavigator';
export {SeeMoreOptions} from './shortcuts/SeeMoreOptions';
export {InformationMpos} from './InformationMpos';
export {EditBankInformation} from './bankAccount/EditBankInformation';
export {ConsignmentHistory} from './payoutHistory/ConsignmentHistory';
export {BankInformationContent} from './payoutHistory/BankInformationContent';
export {TransactionDetail} from './details/TransactionDetail';
export {renderTag} from './details/renderTag';
export {renderTransactionAlert} from './details/renderTransactionAlert';
export {NegativeEntryDetail} from './details/NegativeEntryDetail';
export {DisbursementDetail} from './details/DisbursementDetail';
export {DisbursementOnDemandDetail} from './details/DisbursementOnDemandDetail';
export {VerifyDisbursementSummaryCard} from './details/VerifyDisbursementSummaryCard';
