import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';
import type {Database} from '../data/database';
import {mergeChanges, refuseOutdated} from '../http/mergeChanges';
import {
  asSent,
  CREDIT,
  fieldsSchema,
  getAmount,
  joinLines,
  readLines,
  sumPayments,
  type Line,
  type TransactionRow,
  type Update,
} from './transactions';

interface Version {
  transaction: Update['transaction'];
  products: Line[];
  variants: Line[];
  discounts: {value: number}[];
  taxes?: unknown;
  tip?: unknown;
  deliveryCost?: unknown;
}

const parse = (text: string | null) => (text === null ? null : JSON.parse(text));

/** The stored record, written like the body of an update. */
function readVersion(db: Database, row: TransactionRow): Version {
  const lines = readLines(db, row.id).map(asSent);
  return {
    transaction: Object.fromEntries(
      Object.keys(fieldsSchema.shape).map((name) => [name, row[name as keyof TransactionRow]]),
    ),
    products: lines.filter(({variantId}) => !variantId),
    variants: lines.filter(({variantId}) => variantId),
    discounts: JSON.parse(row.discounts).map(({value}: {value: number}) => ({value})),
    taxes: parse(row.taxes),
    tip: parse(row.tip),
    deliveryCost: parse(row.deliveryCost),
  };
}

/** What a transaction comes to and why. Where there are lines, they and the discount make its value. */
function describePrice({transaction, products, variants, discounts}: Version) {
  const lines = joinLines(products, variants).map((line) =>
    [line.variantId || line.productId || line.name, getAmount(line), line.price, line.cost].join(),
  );
  const discount = discounts.reduce((sum, {value}) => sum + value, 0);
  return JSON.stringify([lines.sort(), discount.toFixed(6), lines.length > 0 || transaction.value]);
}

/** The app names a transaction so until somebody types something else. */
function isNamedAfterLines({transaction: {description}, products, variants}: Version) {
  const counted = variants.map((line) => ({...line, quantity: getAmount(line)}));
  return !description || description === generateProductDescription({products, variants: counted});
}

/** Gives one version the price of another. */
const withPrice = <Fields extends object>(version: Fields & Pick<Version, 'transaction'>, priced: Version) => ({
  ...version,
  products: priced.products,
  variants: priced.variants,
  discounts: priced.discounts,
  transaction: {...version.transaction, value: priced.transaction.value},
});

/**
 * What has to be stored of an update, so that it undoes nothing that somebody else has changed. The lines are one thing,
 * and so is the discount; the value goes with both.
 */
export function mergeUpdate(db: Database, row: TransactionRow, {was, ...body}: Update): Omit<Update, 'was'> {
  if (!was) return body;
  const stored = readVersion(db, row);
  const wanted: Version = {...stored, ...body, transaction: {...stored.transaction, ...body.transaction}};
  const {products = wanted.products, variants = wanted.variants, discounts = wanted.discounts, ...others} = was;
  const seen: Version = {
    transaction: {...wanted.transaction, ...was.transaction},
    products: products ?? [],
    variants: variants ?? [],
    discounts: discounts ?? [],
  };

  let current = stored;
  let replaced = {...others, transaction: {...was.transaction} as Version['transaction']};
  if ('value' in replaced.transaction || describePrice(wanted) !== describePrice(seen)) {
    const price = describePrice(stored);
    const same = [seen, wanted].find((version) => describePrice(version) === price);
    if (same) current = withPrice(stored, same);
    replaced = withPrice(replaced, seen);
  }

  const {transaction} = replaced;
  if ('description' in transaction && stored.transaction.description !== seen.transaction.description) {
    if (isNamedAfterLines(stored)) transaction.description = stored.transaction.description;
    else if (isNamedAfterLines(wanted)) delete transaction.description;
  }
  // Whoever changes whether it is owed has to know by whom, and the other way round.
  const isOwed = [stored, wanted].some((version) => version.transaction.paymentTypeId === CREDIT);
  if (isOwed && ('paymentTypeId' in transaction || 'contactId' in transaction)) {
    const {paymentTypeId, contactId} = seen.transaction;
    Object.assign(transaction, {paymentTypeId, contactId});
  }
  const merged = {transaction: {}, ...mergeChanges<Omit<Update, 'was'>>(current, body, replaced)};
  // What its sender saw serves to compare, and is never stored.
  if (body.transaction.value === undefined) delete merged.transaction.value;

  if (!('paymentTypeId' in transaction)) return merged;
  // Once something of a debt is paid, it stays one.
  if (wanted.transaction.paymentTypeId !== CREDIT && sumPayments(db, row.id) > 0) {
    throw refuseOutdated({transaction: {paymentTypeId: CREDIT}});
  }
  // The status says the same once more.
  merged.transaction.transactionStatusId = wanted.transaction.transactionStatusId;
  return merged;
}
