import type {Product, ProductVariant} from '@/modules/Inventory/types';

/** What is sold or bought: products, and combinations of those that come in several. */
export interface ChosenLines {
  productsSelected: SelectedProduct[];
  variantsSelected: SelectedVariant[];
}

/**
 * A product chosen for a sale or an expense, with the price and cost of this line. It holds what the catalogue or,
 * while a transaction is edited, the stored line said of the product.
 */
export interface SelectedProduct extends Partial<Omit<Product, 'isVisible' | 'isOffline'>> {
  id: string;
  productId: string;
  name: string;
  /** How many of it, decimals included. */
  amount: number;
  isByScanner?: boolean;
  isVisible?: StoredFlag;
  isOffline?: StoredFlag;
}

/** A stored line has 1 and 0 where the catalogue has true and false. */
type StoredFlag = boolean | number | null;

/** A combination chosen for a sale or an expense. */
export interface SelectedVariant extends Partial<Omit<ProductVariant, 'id'>> {
  variantId: string;
  productId: string;
  /** The product's name; `name` is the combination's. */
  productName?: string;
  name: string;
  quantity: number;
  imageUrl?: string;
  createdAt?: string;
  updatedAt?: string;
}
