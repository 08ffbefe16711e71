import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {StoreContact} from '@/modules/Contact/types';
import {usePrintReceipt} from '@/modules/Transactions/printing/usePrintReceipt';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {ActionButton} from './ActionButton';

interface PrintButtonProps {
  transaction?: DetailedTransaction;
  products?: TransactionProduct[];
  contact?: Partial<StoreContact>;
  employeeName: string;
}

export function PrintButton({transaction, products, contact, employeeName}: PrintButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {gray_800} = useTheme().theme.colors.neutrals;
  const {printReceipt, isPrinting} = usePrintReceipt();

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
