export interface Product {
  id: string;
  /** The same as `id`; product selection finds a chosen product by it. */
  productId: string;
  name: string;
  sku?: string;
  price: number;
  cost: number;
  stock: number;
  description?: string;
  notes?: string;
  transactions?: number;
  imageUrl?: string;
  categoryName?: string;
  storeCategoriesId?: string;
  storeId: string;
  /** Shown in the online menu. */
  isVisible: boolean;
  isOffline: boolean;
  originId?: number;
  isComposition?: unknown;
  isProductAndCommodity?: unknown;
  createdAt?: string;
  updatedAt?: string;
  variants?: ProductVariant[];
  hasVariants?: boolean;
}

export interface ScannedProduct extends Product {
  isByScanner: true;
  /** The product's own, or that of one of its combinations. */
  code: string;
}

/** What is sent of a product. A field that is left out keeps what is stored. */
export type ProductToSave = Partial<Product> & Pick<Product, 'name'>;

export interface ProductsPage {
  result?: Product[];
  limit?: number;
  /** How many products match, on all pages. */
  total?: number;
  /** Counted from 1. */
  page?: number;
}

/** A field by which the back end can sort the products. */
export interface ProductFilter {
  field: string;
  label: string;
  options: ProductFilterOption[];
}

export interface ProductFilterOption {
  value: string;
  label: string;
  isSelected: boolean;
}

export interface ProductCategory {
  id: string;
  name: string;
  isVisible: boolean;
  storeId: string;
}

/** What a product can differ in, such as its size. */
export interface StoreAttribute {
  /** Absent until the attribute is saved. */
  id?: string;
  name: string;
  options: AttributeOption[];
}

export interface AttributeOption {
  /** Absent until the option is saved. */
  id?: string;
  value: string;
  attributeId?: string;
}

export const VariantOptionStatus = {
  ENABLED: 'enabled',
  /** Deleted by the user; it stays in the product's list. */
  DISABLED: 'disabled',
} as const;
export type VariantOptionStatus = (typeof VariantOptionStatus)[keyof typeof VariantOptionStatus];

/** One combination of options, sold and counted by itself. */
export interface ProductVariant {
  id: string;
  name: string;
  price: number;
  cost: number;
  stock: number;
  stockMin?: number;
  sku?: string;
  status: VariantOptionStatus;
  attributes: VariantAttribute[];
}

/** The option that a combination takes of one attribute. */
export interface VariantAttribute {
  attributeId: string;
  attributeOptionId: string;
  /** The attribute's name. */
  name: string;
  /** The option's text. */
  value: string;
}

/** The options by which combinations are filtered: for each attribute's id that of one option. */
export type SelectedOptions = Record<string, string>;
