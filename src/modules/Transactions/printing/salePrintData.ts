import type {StoreContact} from '@/modules/Contact/types';
import type {Store} from '@/modules/core/stores/Store';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {listSums, type Sum} from '@/modules/Transactions/utils/listSums';

/** What a printed receipt says. */
export interface SalePrintData {
  contactName: string;
  contactDocument: string;
  contactDocumentTypeId: number;
  employeeName: string;
  products: TransactionProduct[];
  /** How the total came about, where the lines don't say it. */
  sums: Sum[];
  saleCount: string;
  saleDate: Date;
  storeAddress: string;
  storeCity: string;
  storeName: string;
  storePhone: string;
  transactionPaymentTypeId: number;
  transactionStatusId: number;
  transationValue?: number;
  transactionTypeId: number;
}

export interface PrintedSale {
  transaction?: Partial<DetailedTransaction>;
  products?: TransactionProduct[];
  contact?: Partial<StoreContact> | null;
  employeeName?: string;
  store?: Partial<Store> | null;
}

export const salePrintDataAdapter = ({
  transaction,
  products = [],
  contact,
  employeeName = '',
  store,
}: PrintedSale): SalePrintData => ({
  contactName: contact?.name ?? '',
  contactDocument: contact?.document ?? '',
  contactDocumentTypeId: Number(contact?.documentTypeId ?? 0),
  employeeName,
  products,
  sums: listSums(transaction ?? {}),
  saleCount: String(transaction?.transactionCount ?? 0),
  saleDate: new Date(transaction?.date ?? Date.now()),
  storeAddress: store?.address ?? '',
  storeCity: store?.city ?? '',
  storeName: store?.name ?? '',
  storePhone: store?.phone ?? '',
  transactionPaymentTypeId: transaction?.paymentTypeId ?? 0,
  transactionStatusId: Number(transaction?.transactionStatusId ?? 0),
  transationValue: transaction?.value,
  transactionTypeId: transaction?.transactionTypeId ?? TransactionType.SALE,
});
