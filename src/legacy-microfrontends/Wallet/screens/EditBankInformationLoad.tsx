import {useSession} from '@/modules/core/session/SessionContext';
import {PageLoader} from '../loading/PageLoader';
import {StoreView} from '../views/StoreView';

export function EditBankInformationLoad() {
  const {user} = useSession();
  return (
    <StoreView view="walletEditBankInformationView" params={{userDocument: user?.document}} Consuming={PageLoader} />
  );
}
