import {TransactionDetailLoader} from '../loading/TransactionDetailLoader';
import type {WalletScreenProps} from '../routes';
import {StoreView} from '../views/StoreView';

export function NegativeEntryDetailLoad({route}: WalletScreenProps<'negative-entry-detail'>) {
  const {transactionId, item} = route.params;

  return (
    <StoreView
      view="walletNegativeEntryDetail"
      params={{detail: item, negativeEntryId: transactionId}}
      Consuming={TransactionDetailLoader}
    />
  );
}
