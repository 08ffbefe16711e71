import {useReturnKey} from '../hooks/useReturnKey';
import {DisbursementLoader} from '../loading/DisbursementLoader';
import {StoreView} from '../views/StoreView';

/** Whoever comes back from another page, such as that of a new account, starts with what there is to send by now. */
export const VerifyDisbursementLoad = () => (
  <StoreView key={useReturnKey()} view="walletVerifyDisbursement" Consuming={DisbursementLoader} />
);
