import type {Product, ProductVariant} from '@/modules/Inventory/types';
import {transactionStore} from './transactionStore';
import type {SelectedVariant} from './types';

/** A line that is there already keeps its price and cost, as the user may have typed them. */
export function toVariantLine(
  product: Product,
  {id, ...variant}: ProductVariant & {quantity: number},
  known?: SelectedVariant,
): SelectedVariant {
  const {productId, name: productName, sku, imageUrl, createdAt, updatedAt} = product;
  const {price, cost} = known ?? variant;
  return {...variant, variantId: id, productId, productName, sku, imageUrl, createdAt, updatedAt, price, cost};
}

/** One unit more of a combination. */
export function addVariantAmount(product: Product, variant: ProductVariant) {
  const {variantsSelected, setVariantsSelected} = transactionStore.getState();
  const known = variantsSelected.find(({variantId}) => variantId === variant.id);
  const line = toVariantLine(product, {...variant, quantity: (known?.quantity ?? 0) + 1}, known);
  setVariantsSelected(
    known ? variantsSelected.map((other) => (other === known ? line : other)) : [...variantsSelected, line],
  );
}
