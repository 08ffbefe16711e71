import {useState} from 'react';
import type {SelectedVariant} from '@/modules/Cart/types';
import {useSelectProductsVariants} from '@/modules/Cart/useSelectProductsVariants';
import {VariantOptionStatus, type Product, type ProductVariant} from '@/modules/Inventory/types';

export type CountedVariant = ProductVariant & {quantity: number};

/** The combinations that a product comes in, with the quantities typed here or chosen before. */
export function useVariantQuantities(product?: Product) {
  const {variantsSelected, setVariantsSelected} = useSelectProductsVariants();
  const [typed, setTyped] = useState<Record<string, number>>({});
  const findEntry = (id: string) => variantsSelected.find(({variantId}) => variantId === id);

  const variants = (product?.variants ?? [])
    .filter(({status}) => status === VariantOptionStatus.ENABLED)
    .map((variant): CountedVariant => ({
      ...variant,
      quantity: typed[variant.id] ?? findEntry(variant.id)?.quantity ?? 0,
    }));

  function choose() {
    if (!product) return;
    const isListed = ({variantId}: SelectedVariant) => variants.some(({id}) => id === variantId);
    const entries = variants
      .filter(({quantity}) => quantity > 0)
      .map((variant) => toEntry(product, variant, findEntry(variant.id)));
    // Combinations that are no longer offered stay in a recorded sale.
    setVariantsSelected([...variantsSelected.filter((entry) => !isListed(entry)), ...entries]);
  }

  return {
    variants,
    changeQuantity: (id: string, quantity: number) => setTyped((current) => ({...current, [id]: quantity})),
    /** Takes the quantities over into the sale or expense. */
    choose,
  };
}

/** An entry that is there already keeps its price and cost, as the user may have typed them. */
function toEntry(product: Product, {id, ...variant}: CountedVariant, known?: SelectedVariant): SelectedVariant {
  const {productId, name: productName, sku, imageUrl, createdAt, updatedAt} = product;
  const {price, cost} = known ?? variant;
  return {...variant, variantId: id, productId, productName, sku, imageUrl, createdAt, updatedAt, price, cost};
}
