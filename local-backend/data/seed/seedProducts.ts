/*
 * Writes a store's categories and products from the catalogue, and products with variants along
 * with their attributes and options. Ids come from names. Plain products add the store's name, so
 * both stores may sell the same thing; combined products, attributes and options do not, so those
 * names must be unique over all stores.
 */
import type {Database} from '../database';
import {findPicture} from '../pictures/pictures';
import type {Combined, shopProducts} from './catalogue';
import {idOf} from './chance';
import type {Store} from './people';
import {DAY} from './time';

export function seedProducts(db: Database, store: Store, catalogue: typeof shopProducts) {
  const categories = Object.keys(catalogue).map((name) => ({
    id: idOf(`${name} at ${store.name}`),
    storeId: store.id,
    name,
    createdAt: store.createdAt,
  }));
  db.insertAll('categories', categories);
  // Flattened in catalogue order, since the index below sets the creation time, by which the daily
  // sales rank products, and the shop's sku: the first is 77 followed by 00000000001.
  const products = categories.flatMap(({id, name: category}) =>
    catalogue[category]!.map(([name, price, cost, stock]) => ({storeCategoriesId: id, name, price, cost, stock})),
  );
  db.insertAll(
    'products',
    products.map((product, index) => ({
      ...product,
      id: idOf(`${product.name} at ${store.name}`),
      storeId: store.id,
      imageUrl: findPicture(product.name) ?? null,
      sku: store.name === 'Tienda Sol' ? `77${String(index + 1).padStart(11, '0')}` : null,
      createdAt: store.createdAt + index + 1,
      updatedAt: store.createdAt + index + 1,
    })),
  );
}

/** A product and all combinations of its attributes. */
export function seedCombinations(
  db: Database,
  store: Store,
  {name: product, price, cost, attributes, stocks}: Combined,
) {
  const productId = idOf(product);
  // A day later than the store, and so after its plain products, whose times are only milliseconds
  // apart.
  const createdAt = store.createdAt + DAY;
  db.insert('products', {
    id: productId,
    storeId: store.id,
    name: product,
    price,
    cost,
    stock: stocks.reduce((sum, count) => sum + count, 0),
    imageUrl: findPicture(product),
    createdAt,
    updatedAt: createdAt,
  });

  const attributeIds = Object.keys(attributes).map(idOf);
  const options = Object.entries(attributes).map(([name, values], index) => {
    const attributeId = attributeIds[index]!;
    db.insert('attributes', {id: attributeId, storeId: store.id, name});
    return values.map((value, position) => {
      const attributeOptionId = idOf(`${name} ${value}`);
      db.insert('attributeOptions', {id: attributeOptionId, attributeId, value, position});
      return {attributeId, attributeOptionId, name, value};
    });
  });
  // Starts with one empty choice and extends it by each option of the next attribute. Blanco and
  // Negro with M and L give Blanco M, Blanco L, Negro M, Negro L, the order in which the stocks
  // are written.
  const combinations = options.reduce<(typeof options)[number][]>(
    (all, next) => all.flatMap((chosen) => next.map((option) => [...chosen, option])),
    [[]],
  );
  combinations.forEach((chosen, position) => {
    const values = chosen.map(({value}) => value);
    db.insert('variants', {
      id: idOf([product, ...values].join(' ')),
      productId,
      name: values.join(' / '),
      price,
      cost,
      stock: stocks[position],
      attributes: chosen,
      position,
    });
  });
}
