/*
 * Compares three counts of the same stock: what the user saw, what was sent and what is stored
 * now. Where the stored one differs from both others, it goes into one translated notice;
 * otherwise the result is undefined.
 */
import {t} from 'i18next';
import type {ChangedBody} from '@/modules/core/writes/writeSteps';
import type {ProductBody} from '@/modules/Inventory/repositories/productMappers';
import type {Product} from '@/modules/Inventory/types';
import {nameCombination} from './variantOptions';

interface Counted {
  id?: string;
  stock?: number;
}

/** Tells what is in stock where units were sold or bought while the user counted, since both changes are kept. */
export function describeMovedStock(
  {was, ...sent}: ChangedBody<ProductBody>,
  saved: Product,
  formatQuantity: (quantity: number) => string,
) {
  const {stock, variants}: Partial<ProductBody> = was;
  const find = <Item extends Counted>(items: Item[] = [], {id}: Counted) => items.find((item) => item.id === id);
  // Seen 10, sent 8 and stored 7 is moved. Sent 10 isn't, as the user left it alone, nor is stored
  // 8.
  const isMoved = (counted: Counted, seen?: Counted, stored?: Counted) =>
    seen && stored && counted.stock !== seen.stock && counted.stock !== stored.stock;

  const units = sent.variants
    .filter((variant) => isMoved(variant, find(variants, variant), find(saved.variants, variant)))
    .map((variant) => `${nameCombination(variant)}: ${formatQuantity(find(saved.variants, variant)!.stock)}`);
  // Without this key the seen stock would be undefined, and any count sent would look changed.
  if ('stock' in was && isMoved(sent, {stock}, saved)) units.push(formatQuantity(saved.stock));
  return units.length > 0 ? t('inventory.stockMoved', {units: units.join(', ')}) : undefined;
}
