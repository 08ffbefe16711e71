import {LoadError} from '../loading/LoadError';
import {TransactionDetailLoader} from '../loading/TransactionDetailLoader';
import type {WalletScreenProps} from '../routes';
import {StoreView} from '../views/StoreView';

export function TransactionDetailLoad({route}: WalletScreenProps<'transaction-detail'>) {
  const {transactionId, transactionOrigin, hasTransactionError} = route.params;

  return (
    <StoreView
      view="walletTransactionDetail"
      params={{transactionId, transactionOrigin}}
      Consuming={() => <TransactionDetailLoader hasError={hasTransactionError} />}
      Error={({onRetry}) => <LoadError sourceScreen={route.name} onRetry={onRetry} />}
    />
  );
}
