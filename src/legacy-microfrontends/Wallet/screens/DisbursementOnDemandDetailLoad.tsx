import {DisbursementLoader} from '../loading/DisbursementLoader';
import {LoadError} from '../loading/LoadError';
import type {WalletScreenProps} from '../routes';
import {StoreView} from '../views/StoreView';

export function DisbursementOnDemandDetailLoad({route}: WalletScreenProps<'disbursement_on_demand_detail'>) {
  const {disbursementId} = route.params;

  return (
    <StoreView
      view="walletDisbursementOnDemandDetail"
      params={{disbursementId}}
      Consuming={DisbursementLoader}
      Error={({onRetry}) => <LoadError withHelp sourceScreen={route.name} onRetry={onRetry} />}
    />
  );
}
