import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {Loading} from './Loading';
import {TransactionReceiptPage} from './TransactionReceiptPage';

/** The receipt of a sale that was charged on the card terminal. */
export function TransactionReceiptPageLoad({route}: ScreenProps<'TransactionReceipt'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.detail'});
  const {id, transactionId = id} = route.params.transaction;
  const detail = useGetTransactionDetail({transactionId});
  const {transaction, transactionProducts, contact, isLoading, isError, refetch} = detail;
  const {isConnected} = useInternetConnection();

  if (isLoading) return <Loading />;
  if (!isConnected) return <Offline onPress={refetch} />;
  if (isError || !transaction) {
    return <GenericError title={t('errorTitle')} subtitle={t('errorSubtitle')} onPress={refetch} />;
  }
  return (
    <TransactionReceiptPage
      transaction={transaction}
      transactionProducts={transactionProducts}
      contactName={contact?.name ?? transaction.contactName ?? undefined}
    />
  );
}
