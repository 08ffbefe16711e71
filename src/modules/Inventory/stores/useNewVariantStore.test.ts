import type {ProductVariant, StoreAttribute} from '@/modules/Inventory/types';
import {useNewVariantStore} from './useNewVariantStore';

const attribute = (id: string, name: string): StoreAttribute => ({id, name, options: []});
const variant = (id: string, price: unknown, attributeIds: string[] = []) =>
  ({id, price, cost: 5, attributes: attributeIds.map((attributeId) => ({attributeId}))}) as ProductVariant;
const read = useNewVariantStore.getState;

beforeEach(() => read().reset());

it('replaces an attribute that has the name or the id, the first in order', () => {
  read().setSavedAttributes([attribute('1', 'Talla'), attribute('2', 'Color')]);
  read().setSavedAttribute(attribute('1', 'Color'));
  expect(read().savedAttributes.map(({id, name}) => `${id} ${name}`)).toEqual(['1 Color', '2 Color']);
  read().setSavedAttributes([attribute('3', 'Sabor'), attribute('3', 'Aroma')]);
  expect(read().savedAttributes.map(({name}) => name)).toEqual(['Color', 'Color', 'Aroma']);
});

it.each([
  {productPrice: 15, prices: [15, 15, 12.5]},
  {productPrice: undefined, prices: [0, 0, 12.5]},
])('gives combinations without a price that of the product, $productPrice', ({productPrice, prices}) => {
  read().setProductPrice(productPrice);
  read().setProductVariants([variant('a', 0), variant('b', ''), variant('c', '12.5')]);
  expect(read().productVariants.map(({price}) => price)).toEqual(prices);
});

it('changes one combination in its place, and takes those of an attribute away with it', async () => {
  read().setSavedAttributes([attribute('size', 'Talla'), attribute('color', 'Color')]);
  read().setProductVariants([variant('a', 1, ['size']), variant('b', 2, ['color']), variant('c', 3, ['color'])]);
  await read().updateProductVariant('b', {price: 9});
  await read().updateProductVariant('unknown', {price: 9});
  expect(read().productVariants.map(({price}) => price)).toEqual([1, 9, 3]);

  read().removeAttribute('size');
  expect(read().productVariants.map(({id}) => id)).toEqual(['b', 'c']);
  expect(read().savedAttributes).toEqual([attribute('color', 'Color')]);
});
