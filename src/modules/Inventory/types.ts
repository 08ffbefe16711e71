export interface Product {
  id: string;
  name: string;
  sku?: string;
  price: number;
  cost: number;
  stock: number;
  description?: string;
  imageUrl?: string;
  categoryName?: string;
  storeCategoriesId?: string;
  storeId: string;
  isVisible: boolean;
  hasVariants?: boolean;
}

export interface ScannedProduct extends Product {
  isByScanner: true;
}

export interface ProductCategory {
  id: string;
  name: string;
  isVisible: boolean;
  storeId: string;
}
