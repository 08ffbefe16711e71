import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {refuse, type Member} from './access';
import type {Database} from './database';
import {toCents} from './money';
import {moveStock} from './stock';

export const SALE = 1;
export const EXPENSE = 2;
export const PAID = 1;
export const PENDING = 2;
export const CREDIT = 6;
const TERMINAL_AND_LINK = [7, 12];

const lineSchema = z.looseObject({
  productId: z.string().nullish(),
  variantId: z.string().nullish(),
  name: z.string().nullish(),
  price: z.coerce.number().default(0),
  cost: z.coerce.number().default(0),
  amount: z.coerce.number().optional(),
  quantity: z.coerce.number().optional(),
});

const amount = z.number().min(0);
const date = z.union([z.number(), z.string().regex(/^\d+$/).transform(Number)]);
const valueRecord = z.looseObject({value: z.number()}).nullish();

const fieldsSchema = z.object({
  transactionStatusId: z.number().int(),
  paymentTypeId: z.number().int(),
  value: amount,
  date,
  description: z.string().optional(),
  contactId: z.string().nullish(),
  spendCategoryId: z.string().nullish(),
  paymentsData: z.string().nullish(),
  lastReminder: date.nullish(),
  orderAddress: z.string().nullish(),
  deliveryPrice: z.number().nullish(),
  deliveryTypeId: z.number().int().nullish(),
  source: z.string().nullish(),
});

const listsSchema = z.object({
  products: z.array(lineSchema).optional(),
  variants: z.array(lineSchema).optional(),
  discounts: z.array(z.looseObject({id: z.string(), name: z.string(), value: z.number()})).optional(),
  taxes: z.array(z.unknown()).nullish(),
  tip: valueRecord,
  deliveryCost: valueRecord,
});

export const creationSchema = listsSchema.extend({
  transaction: fieldsSchema.extend({
    storeId: z.string(),
    transactionTypeId: z.union([z.literal(SALE), z.literal(EXPENSE)]),
    originId: z.number().int().default(1),
    isOffline: z.boolean().default(false),
  }),
});

export const updateSchema = listsSchema.extend({transaction: fieldsSchema.partial().default({})});

type Creation = z.output<typeof creationSchema>;
type Update = z.output<typeof updateSchema>;
type Line = z.output<typeof lineSchema>;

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
    storeLines(db, id, lines);
    moveStock(db, storeId, lines.map(toStockLine), transaction.transactionTypeId === SALE ? -1 : 1);
    return id;
  });
}

/** What the body leaves out stays; a list that it holds replaces the stored one. */
export function updateTransaction(db: Database, stored: TransactionRow, body: Update) {
  const {transaction, discounts, taxes, tip, deliveryCost} = body;
  db.transaction(() => {
    const changes = settle(db, {...stored, ...definedOnly(transaction)});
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
    if (changes.paymentTypeId !== CREDIT) {
      db.run('DELETE FROM payments WHERE transactionId = :id', {id: stored.id});
    }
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

/** A debt is paid as soon as its payments reach its value, and open again when they no longer do. */
export function refreshStatus(db: Database, id: string) {
  const {value, paymentTypeId, paid} = db.get<{value: number; paymentTypeId: number; paid: number}>(
    `SELECT value, paymentTypeId, (SELECT total(value) FROM payments WHERE transactionId = :id) AS paid
     FROM transactions WHERE id = :id`,
    {id},
  )!;
  if (paymentTypeId !== CREDIT) return;
  db.update('transactions', id, {transactionStatusId: toCents(paid) >= toCents(value) ? PAID : PENDING});
}

type Settled = Pick<Creation['transaction'], 'transactionStatusId' | 'paymentTypeId' | 'contactId' | 'storeId'>;

/** "On credit" is said twice in a record, by status and by method; both have to agree. */
function settle<T extends Settled>(db: Database, transaction: T) {
  const {storeId, transactionStatusId, paymentTypeId} = transaction;
  const contactId = transaction.contactId || null;
  const isTerminal = TERMINAL_AND_LINK.includes(paymentTypeId);
  const isCredit = paymentTypeId === CREDIT || (transactionStatusId === PENDING && !isTerminal);
  if (isCredit && !contactId) throw refuse(400, 'A debt needs a contact');
  if (
    contactId &&
    !db.get('SELECT id FROM contacts WHERE id = :contactId AND storeId = :storeId', {contactId, storeId})
  ) {
    throw refuse(400, 'The contact does not belong to this store');
  }
  if (isCredit) return {...transaction, contactId, transactionStatusId: PENDING, paymentTypeId: CREDIT};
  return {...transaction, contactId, transactionStatusId: isTerminal ? transactionStatusId : PAID};
}

const definedOnly = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<T>;

export const readLines = (db: Database, transactionId: string) =>
  db.all<StoredLine>(
    `SELECT id, productId, variantId, name, price, cost, amount, data FROM transactionLines
     WHERE transactionId = :transactionId ORDER BY position`,
    {transactionId},
  );

/** Combinations may stand in either list, or in both. */
function joinLines(products: Line[], variants: Line[]) {
  const inVariants = new Set(variants.map(({variantId}) => variantId));
  return [...products.filter(({variantId}) => !variantId || !inVariants.has(variantId)), ...variants];
}

const getAmount = ({variantId, amount: sold, quantity}: Line) => (variantId ? (quantity ?? sold ?? 0) : (sold ?? 1));

const toStockLine = (line: Line) => ({
  productId: line.productId ?? null,
  variantId: line.variantId ?? null,
  amount: getAmount(line),
});

function storeLines(db: Database, transactionId: string, lines: Line[]) {
  lines.forEach((line, position) => {
    const {id, name, price, cost, ...data} = line;
    db.insert('transactionLines', {
      id: randomUUID(),
      transactionId,
      position,
      ...toStockLine(line),
      name: name ?? '',
      price,
      cost,
      data,
    });
  });
}

function replaceLines(db: Database, {id, storeId, transactionTypeId}: TransactionRow, {products, variants}: Update) {
  const stored = readLines(db, id);
  const asSent = ({data, ...line}: StoredLine): Line => ({...JSON.parse(data), ...line});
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
