import {useState} from 'react';
import type {SelectedVariant} from '@/modules/Cart/types';
import {useSelectProductsVariants} from '@/modules/Cart/useSelectProductsVariants';
import {toVariantLine} from '@/modules/Cart/variantLines';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import {listOnSale} from '@/modules/Inventory/utils/listOnSale';

export type CountedVariant = ProductVariant & {quantity: number};

/** The combinations that a product comes in, with the quantities typed here or chosen before. */
export function useVariantQuantities(product?: Product) {
  const {variantsSelected, setVariantsSelected} = useSelectProductsVariants();
  const [typed, setTyped] = useState<Record<string, number>>({});
  const findEntry = (id: string) => variantsSelected.find(({variantId}) => variantId === id);

  const variants = listOnSale({variants: product?.variants}).map((variant): CountedVariant => ({
    ...variant,
    quantity: typed[variant.id] ?? findEntry(variant.id)?.quantity ?? 0,
  }));

  function choose() {
    if (!product) return;
    const isListed = ({variantId}: SelectedVariant) => variants.some(({id}) => id === variantId);
    const entries = variants
      .filter(({quantity}) => quantity > 0)
      .map((variant) => toVariantLine(product, variant, findEntry(variant.id)));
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
