import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {usePaymentMethodNames} from '@/modules/Transactions/hooks/usePaymentMethodNames';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {printerConfigStore} from './printerConfigStore';
import {print} from './printerService';
import type {SalePrintData} from './salePrintData';
import {writeReceipt} from './writeReceipt';

/** Prints receipts. `printBill` resolves once the printer has the receipt or has failed; its store then says which. */
export function usePrinterBill() {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  const paymentMethods = usePaymentMethodNames();

  const printBill = (sale: SalePrintData) => {
    const {selectedPaperSize: paperSize} = printerConfigStore.getState();
    return print(writeReceipt(sale, {t, formatCurrency, formatQuantity, paymentMethods, paperSize}));
  };

  return {printBill};
}
