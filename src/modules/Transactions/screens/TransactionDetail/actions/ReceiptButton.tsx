/*
 * Draws the receipt action of a transaction. A press opens the DownloadReceipt route with the id,
 * and does nothing while the id is undefined or empty.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {ActionButton} from './ActionButton';

export function ReceiptButton({transactionId}: {transactionId?: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();

  const openFormats = () => {
    if (transactionId) navigation.navigate('DownloadReceipt', {transactionId});
  };

  return <ActionButton icon="receipt" label={t('receipt')} onPress={openFormats} />;
}
