/*
 * Tests the product mappers by themselves, the saving use case with a replaced repository method,
 * and both repositories against a shop opened for the tests. That shop is opened once and shared,
 * so what one test stores is still there for the next. The exact totals and lists hold only if no
 * other test leaves products or categories behind.
 */
import type {ProductToSave} from '@/modules/Inventory/types';
import {openShop, sentTo, type Shop} from '@/testing/renderInApp';
import {apiCategoriesRepository} from './apiCategoriesRepository';
import {apiProductsRepository, PRODUCTS_DEFAULT_LIMIT} from './apiProductsRepository';
import {dtoToProduct, prepareProductForApi, type ProductDto, type VariantToSave} from './productMappers';
import {saveProduct, SkuAlreadyExist} from './saveProducts';

/**
 * Its cost and stock also decide the inventory value expected further down.
 */
const bread: ProductToSave = {name: 'Pan', price: 600, cost: 400, stock: 3};

let shop: Shop;
beforeAll(async () => {
  shop = await openShop();
});

// 1.005 is stored as slightly less than that, so plain multiplying and rounding would give 1
// instead of 1.01. A missing stock is read as NaN, which keeps it apart from a stock of 0.
it.each([
  {stock: 3.456, read: 3.46},
  {stock: 1.005, read: 1.01},
  {stock: -2, read: -2},
  {stock: undefined, read: NaN},
])('reads a stock of $stock as $read', ({stock, read}) => {
  const product = dtoToProduct({id: 'a', name: 'Pan', price: 1, cost: 1, storeId: 'b', stock, sku: null});
  expect(product).toMatchObject({productId: 'a', stock: read, isVisible: false, sku: undefined});
});

it('sends what a combination brings along, with numbers for its amounts', () => {
  // The empty price becomes 0, the text "12.5" a number, and the missing stock 0. The unknown
  // field color must survive, as the mapper spreads the combination first.
  const variant = {name: 'S', price: '', cost: '12.5', status: 'disabled', attributes: [], color: 'red'};
  const variants = [variant as unknown as VariantToSave];
  const sent = prepareProductForApi({product: {...bread, stock: 0, categoryName: 'A'}, storeId: 'b', variants});
  expect(sent).toMatchObject({storeId: 'b', stock: 0, originId: 1, transactions: 0, categories: 'A'});
  expect(sent.variants).toEqual([{...variant, price: 0, cost: 12.5, stock: 0}]);
});

// A refused sku gets an error class of its own, so callers can tell it from other refusals.
it.each([
  {errors: ['sku'], failure: SkuAlreadyExist},
  {errors: ['price'], failure: Error},
])('takes a refusal because of $errors for a failure', async ({errors, failure}) => {
  const refused = {...dtoToProduct({...bread, id: '', storeId: ''} as ProductDto), errors};
  const repository = {
    ...apiProductsRepository,
    // Only this method is replaced. It resolves normally, so the exception has to come from the
    // use case.
    saveProduct: async () => ({productsAffected: [], productsWithErrors: [refused]}),
  };
  await expect(saveProduct(repository)({product: bread, storeId: 'b'}, 'key')).rejects.toThrow(failure);
});

it('finds products by code, pages through them and deletes one', async () => {
  const {id: storeId} = shop.store;
  // Stores 21 products, one more than a page holds, so that a second page exists.
  for (let count = 1; count <= PRODUCTS_DEFAULT_LIMIT + 1; count++) {
    await apiProductsRepository.saveProduct(
      {product: {...bread, name: `Pan ${count}`, sku: `77${count}`}, storeId},
      '',
    );
  }
  const first = await apiProductsRepository.getPaginatedProducts({storeId});
  expect(first).toMatchObject({nextPage: 2, result: expect.any(Array)});
  const last = await apiProductsRepository.getPaginatedProducts({storeId, page: 2});
  // Names are ordered as text: "Pan 10" to "Pan 21" come before "Pan 3", which leaves "Pan 9" as
  // the last of the 21.
  expect(last).toMatchObject({nextPage: undefined, result: [{name: 'Pan 9'}]});

  const {id} = last.result[0]!;
  await apiProductsRepository.deleteProduct(id, 'delete');
  expect(sentTo('DELETE /orchestrator/product/delete-with-validation')).toMatchObject([{body: [id]}]);
  // The code 779 belonged to the deleted "Pan 9".
  expect(await apiProductsRepository.getPaginatedProductsV2({storeId, sku: '779'})).toMatchObject({total: 0});
  // 20 products remain, each with 3 units at a cost of 400: 20 × 3 × 400 = 24,000.
  expect(await apiProductsRepository.getProductsSummary({storeId})).toEqual({totalReferences: 20, totalCost: 24_000});
});

it('saves, renames and deletes a category', async () => {
  const {id: storeId} = shop.store;
  const [category] = await apiCategoriesRepository.saveCategory({name: 'Aseo', isVisible: true, storeId}, 'save');
  await apiCategoriesRepository.updateCategory({...category!, name: 'Limpieza', isVisible: false}, 'update');
  // The list must match exactly, which also shows that the update changed the category and didn't
  // add a second one.
  expect(await apiCategoriesRepository.getCategories(storeId)).toEqual([
    {id: category!.id, name: 'Limpieza', isVisible: false, storeId},
  ]);
  await apiCategoriesRepository.deleteCategory(category!.id, 'remove');
  expect(await apiCategoriesRepository.getCategories(storeId)).toEqual([]);
});
