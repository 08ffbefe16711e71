/*
 * Turns a stored transaction into the finished words and amounts of a receipt, so that drawReceipt
 * only has to place text. The row is described and mapped to the app's transaction; its payments,
 * contact and seller are then queried separately. Money, dates and labels come from the Formats
 * passed in, which fixes the reader's language and hours. The mood found by describeState is also
 * needed afterwards, since it decides whether the receipt ends with thanks.
 */
import {describeLine} from '@/modules/Cart/describeLine';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {
  transactionDtoToTransactionDetail,
  type TransactionDetailDto,
} from '@/modules/Transactions/repositories/transactionDtoToTransaction';
import type {DetailedTransaction} from '@/modules/Transactions/types';
import {getChargeStatus} from '@/modules/Transactions/utils/getChargeStatus';
import {getStatusName} from '@/modules/Transactions/utils/getStatusName';
import {identificationIds} from '@/modules/Transactions/utils/identificationIds';
import {listSums} from '@/modules/Transactions/utils/listSums';
import {employeeName} from '../books/employeeName';
import {add} from '../books/money';
import {describePaymentMethod} from '../books/paymentMethods';
import {describeDetail} from '../books/transactionAnswers';
import {TERMINAL, type TransactionRow} from '../books/transactions';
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
  /**
   * The mood picks the colours of the badge in drawReceipt; the label is already in the reader's
   * language.
   */
  state: {label: string; mood: 'good' | 'open' | 'bad'};
  details: Row[];
  /**
   * The quantity carries the unit value too, such as "2 × $2.600", because it is drawn as one line
   * beneath the name.
   */
  products: {name: string; quantity: string; total: string}[];
  sums: Row[];
  result: Row;
  /**
   * Left undefined for expenses and for charges with a bad mood, and drawReceipt then adds no
   * space for it.
   */
  closing?: string;
}

export function describeReceipt(db: Database, row: TransactionRow, formats: Formats): Receipt {
  const {store, storeLines, texts, money, quantity, date} = formats;
  const {debt, payment, printReceipt} = texts.app.transactions;
  // Read as the app reads it, so that receipt and screen show the same amounts.
  const detail: TransactionDetailDto = JSON.parse(JSON.stringify(describeDetail(db, row)));
  // The JSON round trip drops undefined fields and turns the answer into plain data before it is
  // mapped.
  const transaction = transactionDtoToTransactionDetail(detail);
  const {isSale, isByDebt, value} = transaction;

  const payments = db.all<{date: number; value: number}>(
    'SELECT date, value FROM payments WHERE transactionId = :id ORDER BY date, createdAt',
    {id: row.id},
  );
  // Payments beyond the value give 0 instead of a negative debt. A value of 120,000 with payments
  // of 40,000 and 30,000 leaves 50,000.
  const owed = Math.max(0, roundMoney(value - add(payments.map((made) => made.value))));
  const total: Row = [printReceipt.total, money(value)];
  const state = describeState(transaction, formats);

  // The last row depends on the kind of transaction. With a debt, the total stands among the sums,
  // the payments are taken from it and the result is what is owed; otherwise the total itself is
  // the result and isn't repeated above.
  return {
    storeName: store.name,
    storeLines,
    title: `${isSale ? texts.saleNumber : texts.expenseNumber} ${transaction.transactionCount}`,
    date: date(row.date, 'dd MMM yyyy, p'),
    total: money(value),
    state,
    details: listDetails(db, transaction, formats),
    products: (detail.products ?? []).map((product) => {
      // An expense is told to describeLine because its lines count at cost: 3 pieces with a price
      // of 2,200 and a cost of 1,600 come to 4,800.
      const line = describeLine(product, {isExpense: !isSale});
      return {
        name: line.name,
        quantity: `${quantity(line.quantity)} × ${money(line.unitValue)}`,
        total: money(line.total),
      };
    }),
    sums: [
      ...(isSale ? describeSums(transaction, formats) : []),
      ...(isByDebt ? [total] : []),
      ...payments.map((made): Row => [`${payment} · ${date(made.date, 'dd MMM yyyy')}`, `-${money(made.value)}`]),
    ],
    result: isByDebt ? [debt, money(owed)] : total,
    closing: isSale && state.mood !== 'bad' ? printReceipt.thanks : undefined,
  };
}

function describeState(transaction: DetailedTransaction, {texts}: Formats): Receipt['state'] {
  const {mPosReceipt, transactionStatus} = texts.app.transactions;
  // Only a charge by terminal can be denied here. Other transactions are either paid or still
  // open, so they never get the bad mood.
  if (transaction.paymentTypeId !== TERMINAL) {
    return {label: transactionStatus[getStatusName(transaction)], mood: transaction.isPaid ? 'good' : 'open'};
  }
  const states = {
    approved: {label: mPosReceipt.successfullPaymentLabel, mood: 'good'},
    pending: {label: texts.app.commons.transactionStatus.inProgress, mood: 'open'},
    denied: {label: mPosReceipt.deniedPaymentLabel, mood: 'bad'},
  } as const;
  return states[getChargeStatus(transaction.transactionStatusId)];
}

interface Person {
  name: string;
  document: string | null;
  documentTypeId: number | null;
}

/**
 * Builds every row that could apply and lets the filter at the end drop those without a value, so
 * a new row needs no condition around it, just a falsy value where it doesn't apply.
 */
function listDetails(db: Database, transaction: DetailedTransaction, {texts}: Formats) {
  const {transactionDetail, concept, expenseCategories, mPosReceipt, printReceipt} = texts.app.transactions;
  const {id, isSale, contactId, spendCategoryKey, paymentsData, paymentTypeId} = transaction;
  const contact = db.get<Person>('SELECT name, document, documentTypeId FROM contacts WHERE id = :contactId', {
    contactId,
  });
  const seller = db.get<{name: string | null}>(
    `SELECT ${employeeName('transactions')} AS name FROM transactions WHERE id = :id`,
    {id},
  );
  // Without a contact or a known type the lookup finds nothing, and the general word for a
  // document is the label.
  const documentType = identificationIds.get(contact?.documentTypeId ?? 0);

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
  // Null, undefined, false and empty text all fall out here, before String could print them as
  // words.
  return rows.filter(([, value]) => value).map(([label, value]): Row => [label, String(value)]);
}

/**
 * The keys of the labels must match those that listSums gives, dots included. A discount arrives
 * as a positive amount and gets its minus here: 1,320 becomes "-$1.320".
 */
function describeSums(sale: DetailedTransaction, {texts, money}: Formats) {
  const {transactionDetail, totalProducts, discount, tip, delivery, taxes} = texts.app.transactions;
  const labels = {
    'transactionDetail.totalSale': transactionDetail.totalSale,
    'transactionDetail.paid': transactionDetail.paid,
    totalProducts,
    discount,
    tip,
    delivery,
    taxes,
  };
  return listSums(sale).map(({key, value}): Row => [labels[key], (key === 'discount' ? '-' : '') + money(value)]);
}
