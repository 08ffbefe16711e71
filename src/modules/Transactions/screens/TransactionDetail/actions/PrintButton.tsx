/*
 * Prints the receipt of the transaction on the page. It adds the seller's name to what the page
 * has loaded and leaves the printing to `usePrintReceipt`, whose `isPrinting` keeps the button in
 * its loading state.
 */
import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {StoreContact} from '@/modules/Contact/types';
import {useEmployee} from '@/modules/Employees/hooks/useEmployee';
import {usePrintReceipt} from '@/modules/Transactions/printing/usePrintReceipt';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {ActionButton} from './ActionButton';

interface PrintButtonProps {
  transaction?: DetailedTransaction;
  products?: TransactionProduct[];
  contact?: Partial<StoreContact>;
}

export function PrintButton({transaction, products, contact}: PrintButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {gray_800} = useTheme().theme.colors.neutrals;
  const {printReceipt, isPrinting} = usePrintReceipt();
  // The receipt leaves out a seller whose name isn't known.
  const employeeName = useEmployee({transactionUserId: transaction?.userId, unnamed: ''});

  // `printReceipt` takes a function, so the receipt's data is put together only when that is
  // called, with the values of the render whose button was pressed.
  return (
    <ActionButton
      icon="printer"
      iconColor={gray_800}
      label={t('print')}
      isLoading={isPrinting}
      onPress={() => printReceipt(() => ({transaction, products, contact, employeeName}))}
    />
  );
}
