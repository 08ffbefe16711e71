import {roundMoney} from '@/modules/core/format/roundMoney';
import {documentTypesMap} from '@/modules/core/tables/commonsDocuments';
import {
  transactionDtoToTransactionDetail,
  type TransactionDetailDto,
} from '@/modules/Transactions/repositories/transactionDtoToTransaction';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {DetailedTransaction} from '@/modules/Transactions/types';
import {add} from '../books/money';
import {describePaymentMethod} from '../books/paymentMethods';
import {describeDetail} from '../books/transactionAnswers';
import type {TransactionRow} from '../books/transactions';
import type {Database} from '../data/database';
import type {Formats} from './formats';

type Row = [label: string, value: string];

/** What a receipt says, in the words and amounts that it is drawn with. */
export interface Receipt {
  storeName: string;
  storeLines: string[];
  title: string;
  date: string;
  total: string;
  state: {label: string; mood: 'good' | 'open' | 'bad'};
  details: Row[];
  products: {name: string; quantity: string; total: string}[];
  sums: Row[];
  result: Row;
  closing?: string;
}

export function describeReceipt(db: Database, row: TransactionRow, formats: Formats): Receipt {
  const {store, texts, money, quantity, date} = formats;
  const {debt, payment, printReceipt} = texts.app.transactions;
  // Read as the app reads it, so that receipt and screen show the same amounts.
  const detail: TransactionDetailDto = JSON.parse(JSON.stringify(describeDetail(db, row)));
  const transaction = transactionDtoToTransactionDetail(detail);
  const {isSale, isByDebt, value} = transaction;

  const payments = db.all<{date: number; value: number}>(
    'SELECT date, value FROM payments WHERE transactionId = :id ORDER BY date, createdAt',
    {id: row.id},
  );
  const owed = Math.max(0, roundMoney(value - add(payments.map((made) => made.value))));
  const total: Row = [printReceipt.total, money(value)];
  const state = describeState(transaction, formats);

  return {
    storeName: store.name,
    storeLines: [[store.address, store.city].filter(Boolean).join(', '), store.phone ?? ''].filter(Boolean),
    title: `${isSale ? texts.saleNumber : texts.expenseNumber} ${transaction.transactionCount}`,
    date: date(row.date, 'dd MMM yyyy, p'),
    total: money(value),
    state,
    details: listDetails(db, transaction, formats),
    products: (detail.products ?? []).map(({name, nameComplete, price = 0, cost = 0, amount = 1}) => {
      const unitPrice = isSale ? price : cost;
      return {
        name: nameComplete ?? name,
        quantity: `${quantity(amount)} × ${money(unitPrice)}`,
        total: money(roundMoney(unitPrice * amount)),
      };
    }),
    sums: [
      ...listSums(transaction, formats),
      ...(isByDebt ? [total] : []),
      ...payments.map((made): Row => [`${payment} · ${date(made.date, 'dd MMM yyyy')}`, `-${money(made.value)}`]),
    ],
    result: isByDebt ? [debt, money(owed)] : total,
    closing: isSale && state.mood !== 'bad' ? printReceipt.thanks : undefined,
  };
}

function describeState(
  {isPaid, isByDebt, transactionStatusId}: DetailedTransaction,
  {texts}: Formats,
): Receipt['state'] {
  const {paid, pending} = texts.app.transactions.transactionStatus;
  if (isPaid) return {label: paid, mood: 'good'};
  if (isByDebt) return {label: pending, mood: 'open'};
  const {PENDING, IN_PROGRESS, NEW} = TransactionStatus;
  const isRunning = [PENDING, IN_PROGRESS, NEW].some((status) => status === transactionStatusId);
  return isRunning ? {label: texts.inProgress, mood: 'open'} : {label: texts.denied, mood: 'bad'};
}

interface Person {
  name: string;
  document: string | null;
  documentTypeId: number | null;
}

function listDetails(db: Database, transaction: DetailedTransaction, {texts}: Formats) {
  const {transactionDetail, concept, expenseCategories, mPosReceipt, printReceipt} = texts.app.transactions;
  const {isSale, contactId, userId, spendCategoryKey, paymentsData, paymentTypeId} = transaction;
  const contact = db.get<Person>('SELECT name, document, documentTypeId FROM contacts WHERE id = :contactId', {
    contactId,
  });
  const seller = db.get<{name: string}>(
    "SELECT trim(coalesce(firstName, '') || ' ' || coalesce(lastName, '')) AS name FROM users WHERE id = :userId",
    {userId},
  );
  const documentTypes = [...documentTypesMap.values()].flat();
  const documentType = documentTypes.find(({id}) => id === contact?.documentTypeId)?.name;

  const rows: [label: string, value: unknown][] = [
    [isSale ? transactionDetail.client : transactionDetail.provider, contact?.name],
    [documentType ?? texts.document, contact?.document],
    [printReceipt.seller, isSale && seller?.name],
    // The lines of a sale say it better.
    [concept, !transaction.hasProducts && transaction.description],
    [transactionDetail.category, expenseCategories[spendCategoryKey as keyof typeof expenseCategories]],
    [transactionDetail.paymentMethod, !transaction.isByDebt && describePaymentMethod(paymentTypeId, texts.language)],
    [mPosReceipt.confirmationCode.trim(), paymentsData?.acq_auth_code],
  ];
  return rows.filter(([, value]) => value).map(([label, value]): Row => [label, String(value)]);
}

/** How the price came about, where it isn't plain from the total. */
function listSums(transaction: DetailedTransaction, {texts, money}: Formats) {
  const {transactionDetail, totalProducts, discount, tip, delivery, taxes} = texts.app.transactions;
  const {isSale, hasProducts, originalAmount} = transaction;
  if (!isSale) return [];
  const rows: [label: string, value: number | undefined, sign?: string][] = [
    [hasProducts ? totalProducts : transactionDetail.totalSale, transaction.discount && originalAmount],
    [discount, transaction.discount, '-'],
    [tip, transaction.tip],
    [delivery, transaction.deliveryCost],
    [taxes, transaction.taxValue],
  ];
  return rows.filter(([, value]) => value).map(([label, value = 0, sign = '']): Row => [label, sign + money(value)]);
}
