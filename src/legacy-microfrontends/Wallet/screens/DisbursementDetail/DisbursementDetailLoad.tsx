import {LoadError} from '../../loading/LoadError';
import {PayoutLoader} from '../../loading/PayoutLoader';
import type {WalletScreenProps} from '../../routes';
import {StoreView} from '../../views/StoreView';

export function DisbursementDetailLoad({route}: WalletScreenProps<'disbursement-detail'>) {
  const {disbursementId} = route.params;

  return (
    <StoreView
      view="walletDisbursementDetail"
      params={{disbursementId}}
      Consuming={PayoutLoader}
      Error={({onRetry}) => <LoadError withHelp sourceScreen={route.name} onRetry={onRetry} />}
    />
  );
}
