import type {Fields} from '@/modules/core/utils/isRecord';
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

/** A whole transaction, written like the body of an update. */
interface Version {
  transaction: Update['transaction'];
  products: Line[];
  variants: Line[];
  discounts: {value: number}[];
  taxes?: unknown;
  tip?: unknown;
  deliveryCost?: unknown;
}

/** A transaction that two phones change. */
interface Versions {
  /** As it is by now, with the changes of the other phone. */
  stored: Version;
  /** As the user saw it before he changed anything. */
  seen: Version;
  /** As he wants it. */
  wanted: Version;
}

/** Each save of the app makes a discount anew, under another id. */
const listValues = (discounts: {value: number}[]) => discounts.map(({value}) => ({value}));

const parse = (text: string | null) => (text === null ? null : JSON.parse(text));

function readStored(db: Database, row: TransactionRow): Version {
  const lines = readLines(db, row.id).map(asSent);
  return {
    transaction: Object.fromEntries(
      Object.keys(fieldsSchema.shape).map((name) => [name, row[name as keyof TransactionRow]]),
    ),
    products: lines.filter(({variantId}) => !variantId),
    variants: lines.filter(({variantId}) => variantId),
    discounts: listValues(JSON.parse(row.discounts)),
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

// Each of these names the fields that the user replaces, with what they have to hold by now. Where one holds something
// else, somebody has changed it since, and the update is refused.

/** Lines, discount and value are one thing: whoever changes one of them replaces all. */
function expectPrice({stored, seen, wanted}: Versions, changed: Fields): Partial<Version> {
  const [storedPrice, seenPrice, wantedPrice] = [stored, seen, wanted].map(describePrice);
  if (!('value' in changed) && wantedPrice === seenPrice) return {};

  // He knows it, though its lines may have been written in another way.
  const isKnown = storedPrice === seenPrice || storedPrice === wantedPrice;
  const {transaction, products, variants, discounts} = isKnown ? stored : seen;
  return {products, variants, discounts, transaction: {value: transaction.value}};
}

/** A name that follows the lines goes with them, and gives way to one that somebody has typed. */
function expectName({stored, seen, wanted}: Versions, changed: Fields, areLinesReplaced: boolean): Fields {
  if (!('description' in changed) && !(areLinesReplaced && isNamedAfterLines(wanted))) return {};
  const [storedName, seenName] = [stored.transaction.description, seen.transaction.description];
  if (storedName === seenName || isNamedAfterLines(stored)) return {description: storedName};
  return isNamedAfterLines(wanted) ? {} : {description: seenName};
}

const isDebt = ({transaction}: Version) => transaction.paymentTypeId === CREDIT;

/** Whoever changes whether it is owed has to know by whom, and the other way round. */
function expectDebt({stored, seen, wanted}: Versions, changed: Fields): Fields {
  const isOwed = isDebt(stored) || isDebt(wanted);
  if (!isOwed || !('paymentTypeId' in changed || 'contactId' in changed)) return {};
  const {paymentTypeId, contactId} = seen.transaction;
  // The status only says the same once more.
  return {paymentTypeId, contactId, transactionStatusId: stored.transaction.transactionStatusId};
}

/** What has to be stored of an update, so that it undoes nothing that somebody else has changed. */
export function mergeUpdate(db: Database, row: TransactionRow, {was, ...body}: Update): Omit<Update, 'was'> {
  if (!was) return body;
  const stored = readStored(db, row);
  const wanted: Version = {...stored, ...body, transaction: {...stored.transaction, ...body.transaction}};
  const {
    transaction,
    products = wanted.products,
    variants = wanted.variants,
    discounts = wanted.discounts,
    ...otherParts
  } = was;
  const changed = transaction ?? {};
  const seen: Version = {
    transaction: {...wanted.transaction, ...changed},
    products: products ?? [],
    variants: variants ?? [],
    discounts: listValues(discounts ?? []),
  };

  const versions = {stored, seen, wanted};
  const {value, description, ...otherFields} = changed;
  const price = expectPrice(versions, changed);
  const expected = {
    ...otherParts,
    ...price,
    transaction: {
      ...expectDebt(versions, changed),
      ...otherFields,
      ...expectName(versions, changed, 'products' in price),
      ...price.transaction,
    },
  };
  const merged = mergeChanges<Omit<Update, 'was'>>(stored, body, expected);

  // Once something of a debt is paid, it stays one.
  if ('paymentTypeId' in changed && !isDebt(wanted) && sumPayments(db, row.id) > 0) {
    throw refuseOutdated({transaction: {paymentTypeId: CREDIT}});
  }
  return {transaction: {}, ...merged};
}
