import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import type {Database} from '../data/database';
import {mergeChanges} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {partsOf, type FieldsOf} from '../http/requests';
import {getCombinationKey, listOptionNames, renameOptions} from './combinations';
import {money, quantitySchema} from './money';
import {byName} from './search';
import {countCombinations} from './stock';

export const optionSchema = z.object({
  attributeId: z.string(),
  attributeOptionId: z.string(),
  name: z.string(),
  value: z.string(),
});

// Who sells before buying goes below zero.
const stockSchema = z.coerce.number().min(-LARGEST_AMOUNT).max(LARGEST_AMOUNT);

export const variantSchema = z.looseObject({
  id: z.string().optional(),
  name: z.string().default(''),
  price: quantitySchema.default(0),
  cost: quantitySchema.default(0),
  stock: stockSchema.default(0),
  stockMin: stockSchema.default(0),
  sku: z.string().nullish(),
  status: z.enum(['enabled', 'disabled']).default('enabled'),
  attributes: z.array(optionSchema).default([]),
} satisfies FieldsOf<ProductVariant>);

/** What the app only reads of a product. Its description travels as `notes`. */
type MadeOfProduct =
  | 'id'
  | 'productId'
  | 'storeId'
  | 'description'
  | 'transactions'
  | 'categoryName'
  | 'isOffline'
  | 'isComposition'
  | 'isProductAndCommodity'
  | 'createdAt'
  | 'updatedAt'
  | 'hasVariants';

export const productSchema = z.object({
  name: z.string().trim().min(1),
  sku: z.string().nullish(),
  price: quantitySchema.optional(),
  cost: quantitySchema.optional(),
  stock: stockSchema.optional(),
  notes: z.string().nullish(),
  imageUrl: z.string().nullish(),
  storeCategoriesId: z.string().nullish(),
  isVisible: z.coerce.boolean().optional(),
  originId: z.number().int().optional(),
  variants: partsOf(variantSchema).nullish(),
} satisfies FieldsOf<Product, MadeOfProduct>);

export const productChangeSchema = productSchema.extend({
  was: z.looseObject({stock: stockSchema.nullish(), variants: z.array(variantSchema).nullish()}).nullish(),
});

export type ProductInput = z.output<typeof productSchema>;
export type ProductChange = z.output<typeof productChangeSchema>;
type Variant = z.output<typeof variantSchema>;

interface ProductRow {
  id: string;
  isVisible: number;
  isOffline: number;
  isComposition: number;
  isProductAndCommodity: number;
  hasVariants: number;
  createdAt: number;
  updatedAt: number;
}

type StoredRow = ProductRow & {deletedAt?: unknown; unitsSold?: unknown};

function describeProduct(db: Database, {createdAt, updatedAt, ...row}: StoredRow) {
  const {deletedAt, unitsSold, ...product} = row;
  return {
    ...product,
    isVisible: Boolean(row.isVisible),
    isOffline: Boolean(row.isOffline),
    isComposition: Boolean(row.isComposition),
    isProductAndCommodity: Boolean(row.isProductAndCommodity),
    hasVariants: Boolean(row.hasVariants),
    createdAt: new Date(createdAt).toISOString(),
    updatedAt: new Date(updatedAt).toISOString(),
    variants: listVariants(db, row.id),
  };
}

const listVariants = (db: Database, productId: string) =>
  db
    .all<{attributes: string}>('SELECT * FROM variants WHERE productId = :productId ORDER BY position', {productId})
    .map(({attributes, ...variant}) => ({...variant, attributes: JSON.parse(attributes)}) as Variant);

/** Products under a condition, written as they travel. Only what is listed is looked up elsewhere. */
export const listProducts = (db: Database, condition: string, values: Record<string, unknown>) =>
  db
    .all<StoredRow>(
      `SELECT *, (SELECT count(*) FROM transactionLines WHERE productId = listed.id) AS transactions,
         EXISTS (SELECT 1 FROM variants WHERE productId = listed.id AND status = 'enabled') AS hasVariants
       FROM (
         SELECT products.*, categories.name AS categories
         FROM products LEFT JOIN categories ON categories.id = products.storeCategoriesId WHERE ${condition}
       ) AS listed`,
      values,
    )
    .map((row) => describeProduct(db, row));

export function findProduct(db: Database, id: string) {
  const [product] = listProducts(db, 'products.id = :id AND products.deletedAt IS NULL', {id});
  if (!product) throw refuse(404, 'There is no such product');
  return product as typeof product & {storeId: string};
}

/** What has to be stored of a product, so that it keeps what somebody else has changed since. */
export function mergeProduct(stored: {variants: Variant[]}, {was, ...body}: ProductChange): Partial<ProductInput> {
  if (!was) return body;
  const known = new Map(stored.variants.map((variant) => [getCombinationKey(variant), variant]));
  // Options are renamed for all products at once, never in one of them.
  const withPresentNames = <Fields extends {variants?: Variant[] | null}>(fields: Fields): Fields => {
    const variants = fields.variants?.map((variant) => {
      const {name, attributes} = known.get(getCombinationKey(variant)) ?? variant;
      return {...variant, name, attributes};
    });
    return variants ? {...fields, variants} : fields;
  };
  const rules = {lists: {variants: getCombinationKey}, counts: ['stock']};
  return mergeChanges(stored, withPresentNames(body), withPresentNames(was), rules);
}

type Coded = Pick<ProductInput, 'sku' | 'variants'>;

/** A bar code means one thing in a store, be it a product or a combination on sale. */
export function findTakenSku(db: Database, storeId: string, {sku, variants}: Coded, ownId?: string) {
  const onSale = (variants ?? []).filter(({status}) => status === 'enabled');
  const skus = [sku, ...onSale.map((variant) => variant.sku)].filter((code): code is string => Boolean(code));
  const repeated = skus.find((code, index) => skus.indexOf(code) !== index);
  if (repeated) return repeated;
  return db.get<{sku: string}>(
    `SELECT sku FROM (
       SELECT id AS productId, sku, storeId, deletedAt FROM products
       UNION ALL
       SELECT productId, variants.sku, storeId, deletedAt FROM variants JOIN products ON products.id = productId
       WHERE status = 'enabled'
     ) WHERE storeId = :storeId AND deletedAt IS NULL AND productId IS NOT :ownId
       AND sku IN (SELECT value FROM json_each(:skus))`,
    {storeId, ownId, skus},
  )?.sku;
}

function readCategory(db: Database, storeId: string, id: string | null | undefined) {
  if (!id) return null;
  if (db.get('SELECT id FROM categories WHERE id = :id AND storeId = :storeId', {id, storeId})) return id;
  throw refuse(409, 'There is no such category any more', 'CATEGORY_GONE');
}

export function createProduct(db: Database, storeId: string, {variants, ...product}: ProductInput) {
  const id = randomUUID();
  const now = Date.now();
  db.transaction(() => {
    const storeCategoriesId = readCategory(db, storeId, product.storeCategoriesId);
    db.insert('products', {id, storeId, ...product, storeCategoriesId, createdAt: now, updatedAt: now});
    replaceVariants(db, {id, storeId}, variants ?? []);
  });
  return findProduct(db, id);
}

export function updateProduct(db: Database, id: string, {variants, ...changes}: Partial<ProductInput>) {
  const {storeId} = findProduct(db, id);
  db.transaction(() => {
    const {storeCategoriesId: category} = changes;
    const storeCategoriesId = category === undefined ? undefined : readCategory(db, storeId, category);
    db.update('products', id, {...changes, storeCategoriesId, updatedAt: Date.now()});
    if (variants) replaceVariants(db, {id, storeId}, variants);
    else countCombinations(db, id);
  });
  return findProduct(db, id);
}

/** Combinations keep their ids, since sold lines and open forms refer to them. */
function replaceVariants(db: Database, {id: productId, storeId}: {id: string; storeId: string}, variants: Variant[]) {
  const known = new Set(
    db.all<{id: string}>('SELECT id FROM variants WHERE productId = :productId', {productId}).map(({id}) => id),
  );
  db.run('DELETE FROM variants WHERE productId = :productId', {productId});
  // Somebody else may have renamed options since the product's form was opened.
  const attributeIds = variants.flatMap((variant) => variant.attributes.map(({attributeId}) => attributeId));
  const options = listOptionNames(db, storeId, [...new Set(attributeIds)]);
  variants.forEach((variant, position) => {
    const {id, name, price, cost, stock, stockMin, sku, status, attributes} = renameOptions(variant, options);
    const shortName = name.slice(0, LONGEST_NAME);
    const values = {name: shortName, price, cost, stock, stockMin, sku, status, attributes, position};
    db.insert('variants', {id: id && known.delete(id) ? id : randomUUID(), productId, ...values});
  });
  countCombinations(db, productId);
}

/** Combinations have costs of their own; a stock below zero is worth nothing. */
export function sumInventory(db: Database, storeId: string) {
  const {inventoryValue, totalReferences} = db.get<{inventoryValue: number; totalReferences: number}>(
    `SELECT count(*) AS totalReferences, total(coalesce(
       (SELECT sum(cost * max(stock, 0)) FROM variants WHERE productId = products.id AND status = 'enabled'),
       cost * max(stock, 0))) AS inventoryValue
     FROM products WHERE storeId = :storeId AND deletedAt IS NULL`,
    {storeId},
  )!;
  return {inventoryValue: money(inventoryValue), totalReferences};
}

interface StockedItem {
  name: string;
  variant: string | null;
  sku: string | null;
  category: string | null;
  price: number;
  cost: number;
  stock: number;
}

/** All that lies on the shelves: products, and in place of those that have combinations each of these. */
export const listStock = (db: Database, storeId: string) =>
  db.all<StockedItem>(
    `SELECT products.name, variants.name AS variant, categories.name AS category,
       CASE WHEN variants.id IS NULL THEN products.sku ELSE variants.sku END AS sku,
       coalesce(variants.price, products.price) AS price, coalesce(variants.cost, products.cost) AS cost,
       coalesce(variants.stock, products.stock) AS stock
     FROM products
     LEFT JOIN categories ON categories.id = products.storeCategoriesId
     LEFT JOIN variants ON variants.productId = products.id AND variants.status = 'enabled'
     WHERE products.storeId = :storeId AND products.deletedAt IS NULL
     ORDER BY ${byName('products.name')}, products.id, variants.position`,
    {storeId},
  );
