// What the wallet's screens share beside the design system. No component imports from here.
export {RadioGroup} from './fields/RadioGroup';
export {RadioButton} from './fields/RadioButton';
export {ResultModal} from './overlays/ResultModal';
export {ResultModalButton} from './overlays/ResultModalButton';
export {
  ResultModalContent,
  ResultModalDescription,
  ResultModalFooter,
  ResultModalFooterColumn,
  ResultModalList,
  ResultModalListItem,
  ResultModalListItemLabel,
  ResultModalListItemValue,
  ResultModalTitle,
  StyledContainer,
  StyledIcon,
  StyledModal,
} from './overlays/resultModalParts';
export {RechargeErrorModal} from '../drawers/rechargeBag/RechargeErrorModal';
export {SuccessfulRechargeModal} from '../drawers/rechargeBag/SuccessfulRechargeModal';
export {Modal} from './foundations/Modal';
export {Message} from './messages/Message';
export {TouchableTextInput as TextInput} from './fields/TouchableTextInput';
export {HelpButton} from './support/HelpButton';
export {TabNavigator} from './page/TabNavigator';
export {ContentHolder, ContentHolderDetail} from './page/ContentHolder';
export {MaskedLoaderBankInformation, MaskedLoaderConsignmentHistory} from './states/MaskedLoaders';
export {ErrorHandler, TypesOfErrors} from './states/ErrorHandler';
export {ErrorHandlerView, TypesOfErrorsView} from './states/ErrorHandlerView';
export {StepIndicator} from './badges/StepIndicator';
export {STATUS_INDICATOR, StatusIndicator} from './badges/StatusIndicator';
export {TransactionGroup} from '../builtInForms/home/TransactionGroup';
export {
  TransactionGroupStatus,
  WalletItemType,
  WalletTransactionEntryOrigin,
  WalletTransactionEntryStatus,
  setItemType,
} from '../enumerations';
export {BalanceReceivable} from './page/BalanceReceivable';
export {HelpWhatsappFooter} from './support/HelpWhatsappFooter';
export {WalletTransactionItem} from './rows/WalletTransactionItem';
