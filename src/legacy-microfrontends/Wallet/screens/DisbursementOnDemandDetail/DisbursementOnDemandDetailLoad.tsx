import {LoadError} from '../../loading/LoadError';
import {PayoutLoader} from '../../loading/PayoutLoader';
import type {WalletScreenProps} from '../../routes';
import {StoreView} from '../../views/StoreView';

export function DisbursementOnDemandDetailLoad({route}: WalletScreenProps<'disbursement_on_demand_detail'>) {
  const {disbursementId} = route.params;

  return (
    <StoreView
      view="walletDisbursementOnDemandDetail"
      params={{disbursementId}}
      Consuming={PayoutLoader}
      Error={({onRetry}) => <LoadError withHelp sourceScreen={route.name} onRetry={onRetry} />}
    />
  );
}
