/*
 * Builds the text of a sample receipt from translated texts and fixed amounts, laid out for the
 * chosen paper size. The result is one string, ready to be passed to the print function.
 */
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {printerConfigStore} from '@/modules/Transactions/printing/printerConfigStore';
import {generateSeparatorLine, generateSpaceBetween, generateTable} from '@/modules/Transactions/printing/receiptLines';
import {bold, centered, tall} from '@/modules/Transactions/printing/writeReceipt';

export function usePrinterTest() {
  const {t} = useTranslation('translation', {keyPrefix: 'print'});
  const {formatCurrency} = useFormatCurrency();

  /** A made-up receipt that shows how real ones will look. */
  const generateTestContent = () => {
    // Read from the store at the time of the call, so the receipt follows the latest paper size
    // without the hook subscribing to it.
    const {selectedPaperSize} = printerConfigStore.getState();
    // The order of the columns has to match that of the cells in each product row.
    const headers = [t('headers.quantity'), t('headers.description'), t('headers.value')];
    // Amounts are for the whole line, not per unit: 120,000 + 32,000 + 2,100 = 154,100, the total
    // written below. Change them together.
    const products = [
      ['6', t('test.products.product1'), formatCurrency(120_000)],
      ['10', t('test.products.product2'), formatCurrency(32_000)],
      ['3', t('test.products.product3'), formatCurrency(2_100)],
    ] as const;

    // Joined without a separator, so line breaks have to come from the parts themselves.
    return [
      centered(bold(tall(t('test.bussinesName')))),
      centered(t('test.clientAddress')),
      centered(`${t('test.clientCellphone')}\n`),
      centered(bold(t('test.title'))),
      centered(bold(t('test.saleN'))),
      centered('18/01/2023 - 12:47 AM\n'),
      `${t('test.seller')}\n`,
      `${t('test.paymentStatus')}\n`,
      `${t('test.client')}\n`,
      generateTable(headers, products, selectedPaperSize),
      generateSeparatorLine(selectedPaperSize),
      generateSpaceBetween('TOTAL', formatCurrency(154_100), selectedPaperSize),
      `\n${centered(t('test.thanks'))}`,
    ].join('');
  };

  return {generateTestContent};
}
