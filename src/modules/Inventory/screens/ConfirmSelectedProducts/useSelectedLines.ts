import {describeLine} from '@/modules/Cart/describeLine';
import {useSelectProducts} from '@/modules/Cart/useSelectProducts';
import {useSelectProductsVariants} from '@/modules/Cart/useSelectProductsVariants';

export interface SelectedLine {
  key: string;
  name: string;
  image?: string;
  quantity: number;
  /** The price in a sale, the cost in an expense. */
  unitValue: number;
  total: number;
  onChangeQuantity: (quantity: number) => void;
  onChangeAmount: (unitValue: number) => void;
  /** One less of a product; combinations follow the stepper, which ends at 1. */
  onSubtract?: () => void;
  onDelete: () => void;
}

/** The chosen products and combinations, those of one product together, each with what can be changed of it. */
export function useSelectedLines({isSale}: {isSale: boolean}) {
  const products = useSelectProducts();
  const variants = useSelectProductsVariants();

  const productLines = products.productsSelected.map((line) => ({
    ...describeLine(line, {isExpense: !isSale}),
    productId: line.productId,
    key: line.id,
    image: line.imageUrl,
    onChangeQuantity: (quantity: number) => products.setProductAmount(line, quantity),
    onChangeAmount: (unitValue: number) =>
      products.upsertSelectedProduct({id: line.productId, data: {...line, [isSale ? 'price' : 'cost']: unitValue}}),
    onSubtract: () => products.subtractProductAmount(line),
    onDelete: () => products.removeSelectedProduct(line.id),
  }));
  const variantLines = variants.variantsSelected.map((line) => ({
    ...describeLine({...line, amount: line.quantity}, {isExpense: !isSale}),
    productId: line.productId,
    key: line.variantId,
    image: line.imageUrl,
    onChangeQuantity: (quantity: number) => variants.changeProductVariantQuantity(line, quantity),
    onChangeAmount: (unitValue: number) => variants.changeProductVariantAmount(line, unitValue, isSale),
    onDelete: () => variants.removeSelectedProductVariant(line.variantId),
  }));

  const lines = [...productLines, ...variantLines] satisfies SelectedLine[];
  return lines.sort((one, other) => Number(one.productId > other.productId) - Number(one.productId < other.productId));
}
