import {PayoutLoader} from '../../loading/PayoutLoader';
import {StoreView} from '../../views/StoreView';

export const VerifyDisbursementLoad = () => <StoreView view="walletVerifyDisbursement" Consuming={PayoutLoader} />;
