import {DisbursementLoader} from '../loading/DisbursementLoader';
import {LoadError} from '../loading/LoadError';
import type {WalletScreenProps} from '../routes';
import {StoreView} from '../views/StoreView';

export function DisbursementDetailLoad({route}: WalletScreenProps<'disbursement-detail'>) {
  const {disbursementId} = route.params;

  return (
    <StoreView
      view="walletDisbursementDetail"
      params={{disbursementId}}
      Consuming={DisbursementLoader}
      Error={({onRetry}) => <LoadError withHelp sourceScreen={route.name} onRetry={onRetry} />}
    />
  );
}
