import {useReturnKey} from '../hooks/useReturnKey';
import {PageLoader} from '../loading/PageLoader';
import {StoreView} from '../views/StoreView';

export const Moneyflow = () => <StoreView view="walletMoneyFlow" refetchOn={[useReturnKey()]} Consuming={PageLoader} />;
