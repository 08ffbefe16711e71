import type {Database} from '../data/database';
import {readLines, TERMINAL, type StoredLine, type TransactionRow} from './transactions';

const EDITABLE_MONTHS = 18;

const columns = `
  transactions.id, transactions.lastReminder, transactions.paymentsData, transactions.isOffline,
  transactions.transactionCount, transactions.orderAddress, transactions.deliveryPrice, transactions.createdAt,
  transactions.updatedAt, transactions.storeId, transactions.transactionTypeId, transactions.originId,
  transactions.contactId, transactions.deliveryTypeId, transactions.spendCategoryId, transactions.source,
  contacts.name AS contactName`;

/** Columns of a list row; what a payment has of its own lies over the fields of its sale or expense. */
export const rowColumns = `${columns}, movements.id, movements.transactionId, movements.isPartialPayment,
  movements.date, movements.value, movements.description, movements.userId, movements.paymentTypeId,
  movements.transactionStatusId`;

type Row = Record<string, unknown> & {createdAt: number; updatedAt: number};

export const describeRow = ({createdAt, updatedAt, isOffline, isPartialPayment, ...row}: Row) => ({
  ...row,
  isOffline: Boolean(isOffline),
  isPartialPayment: Boolean(isPartialPayment),
  createdAt: new Date(createdAt).toISOString(),
  updatedAt: new Date(updatedAt).toISOString(),
  deletedAt: null,
});

interface DetailRow extends Row {
  tip: string | null;
  deliveryCost: string | null;
  taxes: string;
  discounts: string;
}

const parse = (text: string | null) => (text === null ? undefined : JSON.parse(text));

export function describeDetail(db: Database, row: TransactionRow) {
  const {id, storeId, paymentTypeId} = row;
  const {tip, deliveryCost, taxes, discounts, ...transaction} = db.get<DetailRow>(
    `SELECT ${columns}, transactions.id AS transactionId, transactions.date, transactions.value,
       transactions.description, transactions.userId, transactions.paymentTypeId, transactions.transactionStatusId,
       transactions.tip, transactions.deliveryCost, transactions.taxes, transactions.discounts
     FROM transactions LEFT JOIN contacts ON contacts.id = transactions.contactId
     WHERE transactions.id = :id`,
    {id},
  )!;
  const lines = readLines(db, id).map((line) => describeLine(db, storeId, line));

  return {
    transaction: describeRow(transaction as Row),
    products: lines,
    variants: lines.filter(({variantId}) => variantId),
    discounts: JSON.parse(discounts),
    taxes: JSON.parse(taxes),
    tip: parse(tip),
    deliveryCost: parse(deliveryCost),
    isEditable: paymentTypeId !== TERMINAL && isEditable(row),
  };
}

/** Whoever has mistyped an old date can still mend it, so the moment of recording counts too. */
export function isEditable({date, createdAt}: {date: number; createdAt: number}) {
  const oldest = new Date();
  oldest.setMonth(oldest.getMonth() - EDITABLE_MONTHS);
  return Math.max(date, createdAt) >= oldest.getTime();
}

/** A line as it was sold, with the stock and the picture of today. */
function describeLine(db: Database, storeId: string, {data, variantId, ...line}: StoredLine) {
  const {productName, ...sent} = JSON.parse(data) as {productName?: string};
  const product = db.get<{name: string; stock: number; imageUrl: string | null}>(
    'SELECT name, stock, imageUrl FROM products WHERE id = :productId AND storeId = :storeId',
    {productId: line.productId, storeId},
  );
  const imageUrl = product?.imageUrl ?? undefined;
  if (!variantId) return {...sent, ...line, variantId: undefined, stock: product?.stock ?? 0, imageUrl};

  const variant = db.get<{stock: number}>(
    `SELECT variants.stock FROM variants JOIN products ON products.id = productId
     WHERE variants.id = :variantId AND storeId = :storeId`,
    {variantId, storeId},
  );
  const ownerName = productName ?? product?.name ?? '';
  return {
    ...sent,
    ...line,
    variantId,
    productName: ownerName,
    nameComplete: `${ownerName} (${line.name})`,
    quantity: line.amount,
    stock: variant?.stock ?? 0,
    imageUrl,
  };
}
