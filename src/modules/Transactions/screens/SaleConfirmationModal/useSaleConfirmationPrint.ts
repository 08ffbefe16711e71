/*
 * Loads the sale's detail again when the user asks for a print, and hands it to the shared receipt
 * printing.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {useToast} from '@/modules/core/toast/useToast';
import {usePrintReceipt} from '@/modules/Transactions/printing/usePrintReceipt';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getTransactionDetail} from '@/modules/Transactions/repositories/useCases';

interface RecordedSale {
  transactionId: string;
  contact?: {name?: string};
}

/** Prints a sale as the back end has recorded it, and closes its confirmation. */
export function useSaleConfirmationPrint({transactionId, contact}: RecordedSale) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.detail'});
  const navigation = useNavigation();
  const {showToast} = useToast();
  const {printReceipt, isPrinting} = usePrintReceipt();

  const printSale = () =>
    printReceipt(async () => {
      // A failed request becomes undefined, so it ends in the toast below and not in a rejection.
      const detail = await getTransactionDetail(apiTransactionsRepository)({transactionId}).catch(() => undefined);
      if (!detail) {
        showToast({type: 'danger', title: t('errorTitle'), description: t('errorSubtitle')});
        return undefined;
      }
      // Runs before the detail is handed over for printing, and only if the user hasn't left the
      // confirmation during the request.
      if (navigation.isFocused()) navigation.goBack();
      // The contact comes last and so replaces one in the detail.
      return {...detail, contact};
    });

  return {printSale, isPrinting};
}
