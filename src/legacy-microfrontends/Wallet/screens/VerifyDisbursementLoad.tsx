import {DisbursementLoader} from '../loading/DisbursementLoader';
import {StoreView} from '../views/StoreView';

export const VerifyDisbursementLoad = () => (
  <StoreView view="walletVerifyDisbursement" Consuming={DisbursementLoader} />
);
