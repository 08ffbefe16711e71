import type {TFunction} from 'i18next';
import {describeLine} from '@/modules/Cart/describeLine';
import {formatDate} from '@/modules/core/format/formatDate';
import {
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {NamedPaymentMethod} from '@/modules/Transactions/types';
import {getPaymentMethod} from '@/modules/Transactions/utils/getPaymentMethod';
import {identificationIds} from '@/modules/Transactions/utils/identificationIds';
import {COMMANDS} from './commands';
import type {EPrinterSize} from './printerConfigStore';
import {generateSeparatorLine, generateSpaceBetween, generateTable, wrapText} from './receiptLines';
import type {SalePrintData} from './salePrintData';

const {LF} = COMMANDS;
const {TXT_ALIGN_CT, TXT_BOLD_ON, TXT_BOLD_OFF, TXT_2HEIGHT} = COMMANDS.TEXT_FORMAT;

export const centered = (text: string) => TXT_ALIGN_CT + text + LF;
export const bold = (text: string) => TXT_BOLD_ON + text + TXT_BOLD_OFF;
/** From here on all of the receipt is twice as high. */
export const tall = (text: string) => TXT_2HEIGHT + text;

interface Wording {
  t: TFunction<'translation', 'transactions'>;
  formatCurrency: (value: number) => string;
  formatQuantity: (value: number) => string;
  paymentMethods: NamedPaymentMethod[];
  paperSize: EPrinterSize;
}

/** A recorded sale or expense as a text for receipt printers. */
export function writeReceipt(sale: SalePrintData, wording: Wording) {
  const {t, formatCurrency, paperSize} = wording;
  const {storeName, storePhone, saleCount, saleDate, employeeName, contactName, contactDocument, products} = sale;
  const isExpense = sale.transactionTypeId === TransactionType.SPENDING;
  const address = getStoreAddress(sale.storeAddress, sale.storeCity);
  const documentType = identificationIds.get(sale.contactDocumentTypeId);
  const status = getTransactionStatus(sale.transactionStatusId, isExpense, t);
  const write = (...parts: (string | undefined)[]) => wrapText(parts.filter(Boolean).join(': '), paperSize);

  return [
    storeName && centered(bold(tall(write(storeName)))),
    address && centered(write(address)),
    storePhone && centered(write(t('printReceipt.cellphone'), storePhone)),
    saleCount && LF + centered(bold(t(isExpense ? 'printReceipt.expenseN' : 'printReceipt.saleN') + saleCount)),
    centered(formatDate({date: saleDate, formatStr: 'dd/MM/yyyy - hh:mm aa'})) + LF,
    employeeName && !isExpense && write(t('printReceipt.seller'), employeeName) + LF,
    status && write(t('printReceipt.paymentStatus'), status) + LF,
    contactName && write(t(isExpense ? 'transactionDetail.provider' : 'printReceipt.client'), contactName) + LF,
    contactDocument && write(documentType, contactDocument) + LF,
    products.length > 0 && getProductsTable(sale, wording),
    generateSeparatorLine(paperSize),
    ...sale.sums.map(({key, value}) =>
      generateSpaceBetween(t(key), (key === 'discount' ? '-' : '') + formatCurrency(value), paperSize),
    ),
    generateSpaceBetween(t('printReceipt.total'), formatCurrency(sale.transationValue ?? 0), paperSize),
    LF + generateSpaceBetween(t('printReceipt.paymentMethod'), describePayment(sale, wording), paperSize) + LF,
    centered(t('printReceipt.thanks')),
  ]
    .filter(Boolean)
    .join('');
}

const getStoreAddress = (address: string, city: string) => address && [address, city].filter(Boolean).join(', ');

function getTransactionStatus(statusId: number, isExpense: boolean, t: Wording['t']) {
  if (statusId === TransactionStatus.PAID)
    return t(isExpense ? 'transactionStatus.paidMasculine' : 'receiptLabels.paid');
  if (statusId === TransactionStatus.PENDING) return t('receiptLabels.process');
  return '';
}

function getProductsTable({products, transactionTypeId}: SalePrintData, wording: Wording) {
  const {t, formatCurrency, formatQuantity, paperSize} = wording;
  const isExpense = transactionTypeId === TransactionType.SPENDING;

  const rows = products.map((line) => {
    const {name, quantity, total} = describeLine(line, {isExpense});
    return [formatQuantity(quantity), name, formatCurrency(total)] as const;
  });
  return generateTable([t('headers.quantity'), t('headers.description'), t('headers.value')], rows, paperSize);
}

function describePayment({transactionPaymentTypeId: paymentTypeId}: SalePrintData, {t, paymentMethods}: Wording) {
  if (paymentTypeId === TransactionPaymentType.DEBT) return t('debt');
  return getPaymentMethod({paymentTypeId, paymentMethods});
}
