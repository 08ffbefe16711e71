import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {LONGEST_TEXT} from '@/modules/core/forms/textLengths';
import {
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionFields} from '@/modules/Transactions/types';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {partsOf, type FieldsOf} from '../http/requests';
import {amountSchema, quantitySchema, toCents} from './money';
import {moveStock} from './stock';

export const {SALE, SPENDING: EXPENSE} = TransactionType;
export const {PAID, PENDING, IN_PROGRESS, REJECTED, CANCELED} = TransactionStatus;
export const {
  CASH,
  CARD,
  BANK_TRANSFER: TRANSFER,
  DEBT: CREDIT,
  PAYMENT_LINK: LINK,
  M_POS: TERMINAL,
  NEQUI,
  DAVIPLATA,
} = TransactionPaymentType;

/** Money that came by terminal or link is recorded by these alone; nobody can write it down. */
export const isCharge = (paymentTypeId: number) => paymentTypeId === LINK || paymentTypeId === TERMINAL;
export const NOT_BY_HAND = 'Only the terminal or the link records this';

const lineSchema = z.looseObject({
  productId: z.string().nullish(),
  variantId: z.string().nullish(),
  name: z.string().max(LONGEST_TEXT).nullish(),
  price: quantitySchema.default(0),
  cost: quantitySchema.default(0),
  amount: quantitySchema.optional(),
  quantity: quantitySchema.optional(),
});

/** Later years have five digits, which calendars can't add to. */
export const END_OF_TIME = Date.UTC(9999, 11, 31);
export const dateSchema = z
  .union([z.number(), z.string().regex(/^\d+$/).transform(Number)])
  .pipe(z.number().min(0).max(END_OF_TIME));

const extraAmount = z.number().min(0).max(LARGEST_AMOUNT);
const valueRecord = z.looseObject({value: extraAmount}).nullish();

export const fieldsSchema = z.object({
  transactionStatusId: z.number().int(),
  paymentTypeId: z.number().int(),
  value: amountSchema,
  date: dateSchema,
  description: z.string().optional(),
  contactId: z.string().nullish(),
  spendCategoryId: z.string().nullish(),
  lastReminder: dateSchema.nullish(),
  orderAddress: z.string().nullish(),
  deliveryPrice: extraAmount.nullish(),
  deliveryTypeId: z.number().int().nullish(),
  source: z.string().nullish(),
} satisfies FieldsOf<TransactionFields, 'transactionTypeId'>);

const listsSchema = z.object({
  products: partsOf(lineSchema).optional(),
  variants: partsOf(lineSchema).optional(),
  discounts: partsOf(z.looseObject({id: z.string(), name: z.string(), value: z.number().min(0).max(1)})).optional(),
  taxes: partsOf(z.unknown()).nullish(),
  tip: valueRecord,
  deliveryCost: valueRecord,
});

export const creationSchema = listsSchema.extend({
  transaction: fieldsSchema.extend({
    storeId: z.string(),
    transactionTypeId: z.union([z.literal(SALE), z.literal(EXPENSE)]),
    paymentTypeId: z
      .number()
      .int()
      .refine((id) => !isCharge(id), NOT_BY_HAND),
    originId: z.number().int().default(1),
    isOffline: z.boolean().default(false),
  }),
});

export const updateSchema = listsSchema.extend({
  transaction: fieldsSchema.partial().default({}),
  was: z
    .looseObject({
      transaction: wasSchema,
      products: partsOf(lineSchema).nullish(),
      variants: partsOf(lineSchema).nullish(),
      discounts: partsOf(z.looseObject({value: z.number()})).nullish(),
    })
    .nullish(),
});

type Sent = z.output<typeof creationSchema>;
type Creation = Sent & {transaction: {paymentsData?: string}};
export type Update = z.output<typeof updateSchema>;
export type Line = z.output<typeof lineSchema>;

export interface TransactionRow {
  id: string;
  storeId: string;
  userId: string;
  contactId: string | null;
  transactionTypeId: number;
  transactionStatusId: number;
  paymentTypeId: number;
  value: number;
  date: number;
  discounts: string;
  taxes: string;
  tip: string | null;
  deliveryCost: string | null;
  createdAt: number;
}

export interface StoredLine {
  id: string;
  productId: string | null;
  variantId: string | null;
  name: string;
  price: number;
  cost: number;
  amount: number;
  data: string;
}

export const findTransaction = (db: Database, id: string) => {
  const row = db.get<TransactionRow>('SELECT * FROM transactions WHERE id = :id AND deletedAt IS NULL', {id});
  if (!row) throw refuse(404, 'There is no such transaction');
  return row;
};

export function createTransaction(db: Database, member: Pick<Member, 'userId' | 'storeId'>, body: Creation) {
  const {transaction, discounts, taxes, tip, deliveryCost} = body;
  const {storeId, userId} = member;
  const id = randomUUID();
  const now = Date.now();

  return db.transaction(() => {
    db.run('UPDATE stores SET lastTransactionCount = lastTransactionCount + 1 WHERE id = :storeId', {storeId});
    const {transactionCount} = db.get<{transactionCount: number}>(
      'SELECT lastTransactionCount AS transactionCount FROM stores WHERE id = :storeId',
      {storeId},
    )!;
    db.insert('transactions', {
      id,
      ...settle(db, {...transaction, storeId}),
      userId,
      transactionCount,
      discounts: discounts ?? [],
      taxes: taxes ?? [],
      tip,
      deliveryCost,
      createdAt: now,
      updatedAt: now,
    });
    const lines = joinLines(body.products ?? [], body.variants ?? []);
    checkProducts(db, storeId, lines);
    storeLines(db, id, lines);
    moveStock(db, storeId, lines.map(toStockLine), transaction.transactionTypeId === SALE ? -1 : 1);
    return id;
  });
}

/** What the body leaves out stays; a list that it holds replaces the stored one. */
export function updateTransaction(db: Database, stored: TransactionRow, body: Omit<Update, 'was'>) {
  const {transaction, discounts, taxes, tip, deliveryCost} = body;
  db.transaction(() => {
    const wanted = {...stored, ...definedOnly(transaction)};
    if (isCharge(wanted.paymentTypeId)) {
      if (wanted.paymentTypeId !== stored.paymentTypeId) throw refuse(400, NOT_BY_HAND);
      wanted.transactionStatusId = stored.transactionStatusId;
    }
    const paid = sumPayments(db, stored.id);
    // Whatever method is asked for: as paid at once it would lose its payments.
    if (paid > 0) wanted.paymentTypeId = CREDIT;
    if (toCents(wanted.value) < Math.min(toCents(stored.value), toCents(paid))) {
      throw refuse(409, 'More than this is paid already', 'LESS_THAN_PAID');
    }
    const changes = settle(db, wanted);
    db.update('transactions', stored.id, {
      ...transaction,
      contactId: changes.contactId,
      transactionStatusId: changes.transactionStatusId,
      paymentTypeId: changes.paymentTypeId,
      discounts,
      taxes: taxes ?? undefined,
      tip,
      deliveryCost,
      updatedAt: Date.now(),
    });
    refreshStatus(db, stored.id);
    if (body.products || body.variants) replaceLines(db, stored, body);
  });
}

export function deleteTransaction(db: Database, stored: TransactionRow) {
  db.transaction(() => {
    moveStock(db, stored.storeId, readLines(db, stored.id), stored.transactionTypeId === SALE ? 1 : -1);
    db.update('transactions', stored.id, {deletedAt: Date.now()});
  });
}

export const sumPayments = (db: Database, transactionId: string) =>
  db.get<{paid: number}>('SELECT total(value) AS paid FROM payments WHERE transactionId = :transactionId', {
    transactionId,
  })!.paid;

/** What is still to be paid of a debt, in cents; below zero once a changed payment went above it. */
export const getPendingCents = (db: Database, {id, value}: Pick<TransactionRow, 'id' | 'value'>) =>
  toCents(value) - toCents(sumPayments(db, id));

/** A debt is paid as soon as its payments reach its value, and open again when they no longer do. */
export function refreshStatus(db: Database, id: string) {
  const transaction = findTransaction(db, id);
  if (transaction.paymentTypeId !== CREDIT) return;
  db.update('transactions', id, {transactionStatusId: getPendingCents(db, transaction) > 0 ? PENDING : PAID});
}

type Settled = Pick<
  Creation['transaction'],
  'transactionStatusId' | 'paymentTypeId' | 'contactId' | 'storeId' | 'value'
>;

/**
 * "On credit" is said twice in a record, by status and by method; both have to agree. Nobody owes anything for what
 * was given away, and no payment would ever put it into a list.
 */
function settle<T extends Settled>(db: Database, transaction: T) {
  const {storeId, transactionStatusId, paymentTypeId, value} = transaction;
  const contactId = transaction.contactId || null;
  const isFree = toCents(value) === 0;
  const isCredit =
    !isFree && (paymentTypeId === CREDIT || (transactionStatusId === PENDING && !isCharge(paymentTypeId)));
  if (isCredit && !contactId) throw refuse(400, 'A debt needs a contact');
  if (
    contactId &&
    !db.get('SELECT id FROM contacts WHERE id = :contactId AND storeId = :storeId', {contactId, storeId})
  ) {
    throw refuse(400, 'The contact does not belong to this store');
  }
  if (isCredit) return {...transaction, contactId, transactionStatusId: PENDING, paymentTypeId: CREDIT};
  return {
    ...transaction,
    contactId,
    transactionStatusId: isCharge(paymentTypeId) ? transactionStatusId : PAID,
    paymentTypeId: paymentTypeId === CREDIT ? CASH : paymentTypeId,
  };
}

const definedOnly = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<T>;

export const readLines = (db: Database, transactionId: string) =>
  db.all<StoredLine>(
    `SELECT id, productId, variantId, name, price, cost, amount, data FROM transactionLines
     WHERE transactionId = :transactionId ORDER BY position`,
    {transactionId},
  );

/** A line as the app sent it. */
export const asSent = ({data, id, ...line}: StoredLine): Line => ({...JSON.parse(data), ...line});

/** Combinations may stand in either list, or in both. */
export function joinLines(products: Line[], variants: Line[]) {
  const inVariants = new Set(variants.map(({variantId}) => variantId));
  return [...products.filter(({variantId}) => !variantId || !inVariants.has(variantId)), ...variants];
}

/** Old lines may hold combinations that are gone, but none of another product or store. */
function checkProducts(db: Database, storeId: string, lines: Line[]) {
  const foreign = db.get(
    `SELECT line.key FROM json_each(:lines) AS line
     LEFT JOIN products ON products.id = line.value ->> 'productId' AND storeId = :storeId
     LEFT JOIN variants ON variants.id = line.value ->> 'variantId'
     WHERE (products.id IS NULL AND line.value ->> 'productId' IS NOT NULL)
       OR variants.productId <> coalesce(products.id, '')`,
    {storeId, lines: lines.map(({productId, variantId}) => ({productId, variantId}))},
  );
  if (foreign) throw refuse(400, 'A product does not belong to this store');
}

export const getAmount = ({variantId, amount: sold, quantity}: Line) =>
  variantId ? (quantity ?? sold ?? 0) : (sold ?? 1);

const toStockLine = (line: Line) => ({
  productId: line.productId ?? null,
  variantId: line.variantId ?? null,
  amount: getAmount(line),
});

function storeLines(db: Database, transactionId: string, lines: Line[]) {
  const records = lines.map((line, position) => {
    const {id, name, price, cost, ...data} = line;
    const stockLine = toStockLine(line);
    if (Math.max(price, cost) * stockLine.amount > LARGEST_AMOUNT) throw refuse(400, 'A line comes to too much');
    return {id: randomUUID(), transactionId, position, ...stockLine, name: name ?? '', price, cost, data};
  });
  db.insertAll('transactionLines', records);
}

function replaceLines(db: Database, {id, storeId, transactionTypeId}: TransactionRow, {products, variants}: Update) {
  checkProducts(db, storeId, [...(products ?? []), ...(variants ?? [])]);
  const stored = readLines(db, id);
  const kept = stored.map(asSent);
  const hasCombinations = products?.some(({variantId}) => variantId);
  const lines = joinLines(
    products ?? kept.filter(({variantId}) => !variantId),
    variants ?? (hasCombinations ? [] : kept.filter(({variantId}) => variantId)),
  );
  moveStock(db, storeId, stored, transactionTypeId === SALE ? 1 : -1);
  db.run('DELETE FROM transactionLines WHERE transactionId = :id', {id});
  storeLines(db, id, lines);
  moveStock(db, storeId, lines.map(toStockLine), transactionTypeId === SALE ? -1 : 1);
}
