import {useSession} from '@/modules/core/session/SessionContext';
import {PageLoader} from '../loading/PageLoader';
import type {WalletScreenProps} from '../routes';
import {StoreView} from '../views/StoreView';

export function EditBankInformationLoad({route}: WalletScreenProps<'edit-bank-information'>) {
  const {user} = useSession();
  return (
    <StoreView
      view="walletEditBankInformationView"
      params={{userDocument: user?.document, ...route.params}}
      Consuming={PageLoader}
    />
  );
}
