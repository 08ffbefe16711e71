import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {generateProductDescription} from './generateProductDescription';

it('names what was picked, without what has no name', () => {
  const products = [{name: 'Arroz', amount: 2.5}, {name: ''}, {name: 'Sal'}] as SelectedProduct[];
  const variants = [{productName: 'Camisa', name: 'Roja', quantity: 1}] as SelectedVariant[];

  expect(generateProductDescription({products, variants})).toBe('2.5 Arroz, 1 Sal, 1 Camisa (Roja)');
  expect(generateProductDescription({products: []})).toBe('');
});
